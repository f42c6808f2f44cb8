import { readAddress } from '@/platform/links/readAddress';

export interface NavigationEvent {
  url: string;
  navigationType?: string;
}

/**
 * Whether the sign-in page has come back to our address. Another host may begin like ours:
 * "https://app.example.evil.org", "https://app.example@evil.org".
 */
const comesBack = (url: string, returnUrl: string): boolean => {
  if (!url.startsWith(returnUrl)) return false;
  const [reached, awaited] = [readAddress(url), readAddress(returnUrl)];
  return (
    reached !== undefined &&
    awaited !== undefined &&
    reached.protocol === awaited.protocol &&
    reached.host === awaited.host
  );
};

/** A value from the address, not decoded. If a name comes twice, the later one counts. */
const queryMember = (url: string, name: string): string | undefined =>
  url
    .split('?')[1]
    ?.split('&')
    .map((member) => member.split('='))
    .findLast(([found]) => found === name)?.[1];

/**
 * Finds the authorisation code in the addresses that a sign-in page goes through. The web view reports each address
 * more than once, so the event after a found code is skipped.
 */
export const ssoCodeReader = () => {
  let isRepeated = false;
  return ({ url, navigationType }: NavigationEvent, returnUrl: string | undefined): string | null => {
    if (isRepeated) {
      isRepeated = false;
      return null;
    }
    if (!returnUrl || navigationType === 'formsubmit' || !comesBack(url, returnUrl)) return null;
    const code = queryMember(url, 'code');
    if (!code) return null;
    isRepeated = true;
    return code;
  };
};
