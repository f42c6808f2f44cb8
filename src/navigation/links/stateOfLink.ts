import { RegexMatchers } from '@/app/routes/RegexMatchers';

import type { LinkTable } from './LinkTable';
import { pathOf } from './publicHost';
import { stateOfPath } from './stateOfPath';

/** A link that signs in has nothing to offer to who is signed in. */
export const shouldSkipLoginLink = (path: string, isSignedIn: boolean): boolean =>
  isSignedIn && RegexMatchers.PendingLoginLink.test(path);

/** The screens that a link opens; nothing when it isn't ours, or not for this user. */
export const stateOfLink = (link: string, table: LinkTable, isSignedIn: boolean) => {
  const path = pathOf(link);
  return path === undefined || shouldSkipLoginLink(path, isSignedIn) ? undefined : stateOfPath(path, table);
};
