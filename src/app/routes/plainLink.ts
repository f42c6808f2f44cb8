/** Of a link's parameters the app reads only these. */
const OWN_PARAMETER = /[?&]((?:evseid|timestamp)=[^?&#]*)/;

/** A link as the backend wrote it: mail programs, networks and chats add parameters to those that they pass on. */
export const plainLink = (link: string): string => {
  const [place = ''] = link.split(/[?#]/, 1);
  const parameter = OWN_PARAMETER.exec(link)?.[1];
  return place.replace(/\/$/, '') + (parameter ? `?${parameter}` : '');
};
