/** Links to other apps. A page's own links and files of this device are none. */
const FOR_APPS = /^(?!(about|blob|content|data|file|https?|javascript):)[a-z][\w+.-]*:/i;
/** Pages for Android put the app's own scheme behind the rest of its link. */
const INTENT = /^intent:([^#]*)#Intent;(?:.*;)?scheme=([^;]+);.*$/i;

/** The address by which the system finds the app that a link on a page is for; nothing for a link of the page itself. */
export const appLinkOf = (address: string): string | undefined => {
  if (!FOR_APPS.test(address)) return undefined;
  const link = address.replace(INTENT, '$2:$1');
  return FOR_APPS.test(link) || /^https?:/i.test(link) ? link : address;
};
