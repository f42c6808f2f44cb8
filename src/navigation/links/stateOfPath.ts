import { findFocusedRoute, getStateFromPath } from '@react-navigation/core';

import { isWebAddress } from '@/app/routes/isWebAddress';

import type { LinkTable } from './LinkTable';
import { fullLink } from './publicHost';

const opensForeignProgram = (route: ReturnType<typeof findFocusedRoute>): boolean => {
  const { source, href } = (route?.params ?? {}) as { source?: unknown; href?: unknown };
  if (route?.name === 'ReceiptPortal') return !isWebAddress(href);
  // The address comes encoded twice; one encoding is left.
  return route?.name === 'GenericWebView' && !/^https?(:|%3A)/i.test(String(source));
};

/** The screens that a link leads to; nothing when the tree doesn't know it. */
export const stateOfPath = (path: string, { deepLinkToInternal, fullUrlMatchers, config }: LinkTable) => {
  const entry = deepLinkToInternal.find(({ regex }) => regex.test(path));
  const caught = () =>
    entry && fullUrlMatchers.includes(entry.regex)
      ? encodeURIComponent(fullLink(path))
      : (entry?.regex.exec(path)?.[1] ?? '');
  const inner = entry ? entry.toPath(caught()) : path;
  // Who asks for nothing gets the app's own first screen.
  if (/^\/*(\?|$)/.test(inner)) return undefined;
  const state = getStateFromPath(inner, config);
  return state && !opensForeignProgram(findFocusedRoute(state)) ? state : undefined;
};
