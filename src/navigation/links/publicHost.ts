import brand from '@brand/app.json';
import { buildConfiguration } from '@brand/buildConfiguration';

import { isWebAddress } from '@/app/routes/isWebAddress';

const { schema, host } = buildConfiguration.backendConfiguration;

/** "https", but for a backend on a developer's machine. */
const home = `${schema}://${host.public}/`;

/** Phones hand over the links of the brand's host, also to a build whose backend stands elsewhere. */
const hosts = [host.public, brand.publicHost];

const prefixes = [...hosts.flatMap((name) => [`${name}://`, `https://${name}/`]), home, '/'];

/** What a link to this app asks for; nothing when it leads elsewhere. */
export const pathOf = (link: string): string | undefined => {
  const prefix = prefixes.find((start) => link.startsWith(start));
  return prefix && link.slice(prefix.length).replace(/^\/+/, '');
};

export const isOwnPage = (address: string): boolean => isWebAddress(address) && hosts.includes(new URL(address).host);

/** The link that a browser would open. */
export const fullLink = (path: string): string => home + path;
