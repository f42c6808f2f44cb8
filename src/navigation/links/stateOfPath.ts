import { findFocusedRoute, getStateFromPath } from '@react-navigation/core';

import type { ScreenName } from '@/app/routes/ScreenName';
import { pageAsked } from '@/shared/web_pages/pageAsked';

import type { LinkTable } from './LinkTable';
import { fullLink, isOwnPage } from './publicHost';

/** A program, or from under the operator's name a page of somebody else. */
const leadsAway = (route: ReturnType<typeof findFocusedRoute>): boolean => {
  const { source, href } = (route?.params ?? {}) as { source?: unknown; href?: unknown };
  if (route?.name === 'ReceiptPortal') return !isOwnPage(String(href));
  // The address comes encoded twice; one encoding is left.
  return route?.name === 'GenericWebView' && !pageAsked(String(source), false);
};

/** Of a link's query only what its screen is known to take, each once. */
const takenOf = (query: string, names: readonly string[] = []): string => {
  const given = new URLSearchParams(query);
  return names
    .flatMap((name) => (given.has(name) ? `${name}=${encodeURIComponent(given.get(name) ?? '')}` : []))
    .join('&');
};

/** The screens that a link leads to; nothing when the tree doesn't know it. */
export const stateOfPath = (
  path: string,
  { deepLinkToInternal, fullUrlMatchers, queryParameters, config }: LinkTable,
) => {
  const entry = deepLinkToInternal.find(({ regex }) => regex.test(path));
  const caught = () =>
    entry && fullUrlMatchers.includes(entry.regex)
      ? encodeURIComponent(fullLink(path))
      : (entry?.regex.exec(path)?.[1] ?? '');
  const inner = entry ? entry.toPath(caught()) : path;
  // Who asks for nothing gets the app's own first screen.
  if (/^\/*(\?|$)/.test(inner)) return undefined;
  const [place = '', query = ''] = inner.split('?');
  const state = getStateFromPath(place, config);
  const route = state && findFocusedRoute(state);
  if (!route || leadsAway(route)) return undefined;
  const taken = takenOf(query, queryParameters?.[route.name as ScreenName]);
  return taken ? getStateFromPath(`${place}?${taken}`, config) : state;
};
