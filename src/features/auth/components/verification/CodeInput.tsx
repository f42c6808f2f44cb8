import { useRef, useState } from 'react';

import { CodeEntry, type CodeEntryProps } from '../code_entry/CodeEntry';

interface Props extends Pick<CodeEntryProps, 'cellCount' | 'style' | 'disabled'> {
  /** Called once for a full code, and again after the code was changed. */
  onComplete: (code: string) => void;
}

/** The code that confirms an e-mail address or a phone number. */
export const CodeInput = ({ onComplete, cellCount = 4, ...entry }: Props) => {
  const [code, setCode] = useState('');
  const isReported = useRef(false);

  const change = (changed: string) => {
    setCode(changed);
    const isFull = changed.length === cellCount;
    if (isFull && !isReported.current) onComplete(changed);
    isReported.current = isFull;
  };

  return <CodeEntry {...entry} cellCount={cellCount} value={code} onChange={change} />;
};
