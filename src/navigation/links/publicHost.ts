import { buildConfiguration } from '@brand/buildConfiguration';

const { schema, host } = buildConfiguration.backendConfiguration;

/** "https", but for a backend on a developer's machine. */
const home = `${schema}://${host.public}/`;

const prefixes = [`${host.public}://`, `https://${host.public}/`, home, '/'];

/** What a link to this app asks for; nothing when it leads elsewhere. */
export const pathOf = (link: string): string | undefined => {
  const prefix = prefixes.find((start) => link.startsWith(start));
  return prefix && link.slice(prefix.length).replace(/^\/+/, '');
};

/** The link that a browser would open. */
export const fullLink = (path: string): string => home + path;
