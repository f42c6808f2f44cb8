import { runOnce } from './runOnce';

/** Stands at the start of HTML in a frame and gives the page what a phone's web view has. */
const BRIDGE = `
window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, '*') };
window.open = (address) => {
  parent.postMessage(JSON.stringify({ type: 'link', url: new URL(address, document.baseURI).href }), '*');
  return null;
};
addEventListener('click', (event) => {
  const link = event.target.closest('a[href]');
  if (!link || event.defaultPrevented || !(link.target === '_blank' || /^(mailto|tel|sms):/i.test(link.href))) return;
  event.preventDefault();
  window.open(link.href);
});`;

const script = (text: string): string => `<script>${text.replaceAll('</', '<\\/')}</script>`;

/** A page for a frame: with its base address, its way to the app, and the script that was to run in it. */
export const pageForFrame = (html: string, baseUrl?: string, injectedScript?: string): string =>
  [
    baseUrl && `<base href="${baseUrl.replaceAll('"', '&quot;')}">`,
    script(BRIDGE),
    html,
    injectedScript && script(runOnce(injectedScript)),
  ]
    .filter(Boolean)
    .join('');

export type FrameEvent = { type: 'navigation' | 'link'; url: string };

/** What a page tells the frame itself: where it is, or where a link leads that doesn't open in the frame. */
export const readFrameEvent = (text: string): FrameEvent | null => {
  try {
    const { type, url } = JSON.parse(text) as Partial<Record<'type' | 'url', unknown>>;
    return (type === 'navigation' || type === 'link') && typeof url === 'string' ? { type, url } : null;
  } catch {
    return null;
  }
};
