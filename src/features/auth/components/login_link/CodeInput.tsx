import { CodeEntry, type CodeEntryProps } from '../code_entry/CodeEntry';

interface Props extends Omit<CodeEntryProps, 'onChange'> {
  setValue: (code: string) => void;
  /** Called each time that the last cell has been filled. */
  onComplete: (code: string) => void;
}

/** The one-time code of a sign-in; its screen keeps the digits. */
export const CodeInput = ({ setValue, onComplete, cellCount = 4, ...entry }: Props) => (
  <CodeEntry
    {...entry}
    cellCount={cellCount}
    onChange={(code) => {
      setValue(code);
      if (code.length === cellCount) onComplete(code);
    }}
  />
);
