import { fontFaceRules } from '@brand/fonts';

interface DocumentStyle {
  /** For a document whose body names no font of its own. */
  fontFamily: string;
  color: string;
  background: string;
  isDark: boolean;
  isRightToLeft: boolean;
}

/** How many elements around the pressed one are searched for a link. */
const DEPTH = 10;

/** Gives a document of the operator the app's colours, and hands its links to the web over to the app. */
export const documentScript = ({ fontFamily, color, background, isDark, isRightToLeft }: DocumentStyle): string => {
  const css = `
${fontFaceRules}
html { font-family: '${fontFamily}', system-ui, sans-serif; }
:root { color-scheme: ${isDark ? 'dark' : 'light'} !important; }
*:not(a, a *) { color: ${color} !important; }
#container { direction: ${isRightToLeft ? 'rtl' : 'ltr'} !important; }
body, #container { margin: 0 !important; padding: 0 !important; background: ${background} !important; }`;
  return `
const style = document.createElement('style');
style.textContent = ${JSON.stringify(css)};
const meta = document.querySelector('meta');
if (meta) meta.before(style);
else document.head.append(style);

document.addEventListener('click', (event) => {
  let link = event.target;
  for (let step = 0; step < ${DEPTH} && link && link.tagName !== 'A'; step++) link = link.parentElement;
  if (link?.tagName !== 'A' || !/^https?:\\/\\//.test(link.href)) return;
  event.preventDefault();
  window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'link_clicked', url: link.href }));
}, true);`;
};
