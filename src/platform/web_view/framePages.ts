import { runOnce } from './runOnce';

/** How HTML in a frame reaches the app. */
export interface Bridge {
  /** Only that HTML knows it, so that no page to which the frame goes on can pass for the HTML. */
  secret: string;
  /** Without it the app hears of pressed links only. */
  takesMessages: boolean;
}

/** Stands at the start of HTML in a frame and gives the page what a phone's web view has. */
const bridgeScript = ({ secret, takesMessages }: Bridge) => `(() => {
const post = (said) => parent.postMessage({ ...said, secret: ${JSON.stringify(secret)} }, '*');
${takesMessages ? 'window.ReactNativeWebView = { postMessage: (text) => post({ text }) };' : ''}
window.open = (address) => {
  post({ link: new URL(address, document.baseURI).href });
  return null;
};
addEventListener('click', (event) => {
  const link = event.target.closest('a[href]');
  if (!link || event.defaultPrevented) return;
  if (link.target !== '_blank' && !/^(mailto|tel|sms):/i.test(link.href)) return post({ goingTo: link.href });
  event.preventDefault();
  window.open(link.href);
});
})();`;

const script = (text: string): string => `<script>${text.replaceAll('</', '<\\/')}</script>`;

/** Prepares HTML for a frame: adds its base address, its way to the app, and the script that was to run in it. */
export const pageForFrame = (
  { html, baseUrl }: { html: string; baseUrl?: string },
  bridge?: Bridge,
  injectedScript?: string,
): string =>
  [
    baseUrl && `<base href="${baseUrl.replaceAll('"', '&quot;')}">`,
    bridge && script(bridgeScript(bridge)),
    html,
    injectedScript && script(runOnce(injectedScript)),
  ]
    .filter(Boolean)
    .join('');

export type FrameEvent =
  | { type: 'link'; url: string }
  | { type: 'navigation'; url: string; isFromOwnHtml: boolean }
  | { type: 'message'; text: string; isFromOwnHtml: boolean };

/** The address at which a page says that it is. */
export const claimedAddress = (text: string): string | undefined => {
  try {
    const { type, url } = JSON.parse(text) as Partial<Record<'type' | 'url', unknown>>;
    return type === 'navigation' && typeof url === 'string' ? url : undefined;
  } catch {
    return undefined;
  }
};

/** Reads what was posted from the frame: over the bridge, or as a text by whatever page the frame shows by now. */
export const readFrameEvent = (data: unknown, secret: string): FrameEvent | null => {
  if (typeof data === 'string') {
    const url = claimedAddress(data);
    return url === undefined
      ? { type: 'message', text: data, isFromOwnHtml: false }
      : { type: 'navigation', url, isFromOwnHtml: false };
  }
  const said = Object(data) as Partial<Record<'secret' | 'link' | 'goingTo' | 'text', unknown>>;
  if (said.secret !== secret) return null;
  if (typeof said.link === 'string') return { type: 'link', url: said.link };
  if (typeof said.goingTo === 'string') return { type: 'navigation', url: said.goingTo, isFromOwnHtml: true };
  return typeof said.text === 'string' ? { type: 'message', text: said.text, isFromOwnHtml: true } : null;
};
