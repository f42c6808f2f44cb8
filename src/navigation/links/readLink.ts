import { getStateFromPath } from '@react-navigation/core';

import { plainLink } from '@/app/routes/plainLink';

import { type Link, links } from './links';
import { fullLink } from './publicHost';

interface AskedScreen {
  link: Link;
  parameters?: object;
}

const fit = (link: Link, path: string): AskedScreen | undefined => {
  const route = getStateFromPath(path, { screens: { [link.screen]: link.path } })?.routes[0];
  const parameters = route?.params;
  return route && (link.mayOpen?.(parameters ?? {}) ?? true) ? { link, parameters } : undefined;
};

/** The screen that a link asks for by its path; nothing when there is none to show. */
export const readLink = (path: string): AskedScreen | undefined => {
  const plain = plainLink(path);
  for (const link of links) {
    const shape = link.sentAs?.find((each) => each.test(plain) || (link.isKeptWhole && each.test(path)));
    if (!shape) continue;
    const caught = link.isKeptWhole ? encodeURIComponent(fullLink(path)) : (shape.exec(plain)?.[1] ?? '');
    return fit(link, link.path.replace(/:.*/, '') + caught);
  }
  return links.map((link) => fit(link, plain)).find(Boolean);
};
