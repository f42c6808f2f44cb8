import { readAddress } from '@/platform/links/readAddress';

export interface NavigationEvent {
  url: string;
  navigationType?: string;
}

/** Another host may begin like ours: "https://app.example.evil.org", "https://app.example@evil.org". */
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

/** Values as they stand; of two members of one name the later counts. */
const queryMember = (url: string, name: string): string | undefined =>
  url
    .split('?')[1]
    ?.split('&')
    .map((member) => member.split('='))
    .findLast(([found]) => found === name)?.[1];

/**
 * Finds the authorisation code in the addresses that a sign-in page goes through. The page tells of each address more
 * than once, so the event after a found code is passed over.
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
