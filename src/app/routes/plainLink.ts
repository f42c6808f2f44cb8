/** The app reads these parameters, and only there: mail programs, networks and chats add others of the same names. */
const OWN_PARAMETERS = [
  { place: /\/cs\/qr$/, parameter: /[?&](evseid=[^?&#]*)/ },
  { place: /share-code\//, parameter: /[?&](timestamp=[^?&#]*)/ },
];

const withoutSlash = (text: string): string => text.replace(/\/+$/, '');

/** A link as the backend wrote it, without what was added on its way. Some add "&…" where no "?" stands. */
export const plainLink = (link: string): string => {
  const place = withoutSlash(link.split(/[?&#]/, 1).join(''));
  const own = OWN_PARAMETERS.find((each) => each.place.test(place));
  const parameter = own?.parameter.exec(link)?.[1];
  return place + (parameter ? `?${withoutSlash(parameter)}` : '');
};
