import { type ReactNode, useState } from 'react';

import { ssoCodeReader } from '@/features/auth/data/login/ssoCodeReader';

import { HtmlPage } from './HtmlPage';

interface Props {
  loginUrl: string;
  /** Where the provider's pages end, with the code behind it. */
  returnUrl?: string;
  onCode: (code: string) => void;
  /** Takes the page's place, which later begins anew: what to tell after a failed attempt. */
  children?: ReactNode;
  testID?: string;
}

/** The pages of an identity provider, up to the authorisation code with which they come back. */
export const SingleSignOnPage = ({ loginUrl, returnUrl, onCode, children, testID }: Props) => {
  const [readCode] = useState(ssoCodeReader);
  if (children) return children;
  return (
    <HtmlPage
      source={{ address: loginUrl }}
      testID={testID}
      onNavigation={(event) => {
        const code = readCode(event, returnUrl);
        if (code) onCode(code);
      }}
    />
  );
};
