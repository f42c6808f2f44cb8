import { fontFaceRules } from '@brand/fonts';

export interface SnippetStyle {
  fontFamily: string;
  /** Pixels. */
  fontSize: number;
  color: string;
  background: string;
  isDark: boolean;
  isRightToLeft: boolean;
}

/** A page around a piece of HTML that shall look like the app's own text. */
export const snippetPage = (
  html: string,
  { fontFamily, fontSize, color, background, isDark, isRightToLeft }: SnippetStyle,
): string => {
  const direction = isRightToLeft ? 'direction: rtl; text-align: right;' : 'direction: ltr; text-align: left;';
  return `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<style>
${fontFaceRules}
:root { color-scheme: ${isDark ? 'dark' : 'light'}; }
/* The page's height is the body's, so nothing may stand out of it. */
body { display: flow-root; margin: 0; font: ${fontSize}px '${fontFamily}', system-ui, -apple-system, Roboto, 'Helvetica Neue', Arial, sans-serif; color: ${color}; background: ${background}; overflow-wrap: break-word; }
/* Each paragraph keeps its own script's order: in an Arabic app an English one would begin with its full stop. */
body, div, p { unicode-bidi: plaintext; }
body, div, p, span { ${direction} }
</style>
</head>
<body>${html}</body>
</html>`;
};

/** Tells the app of the page's height, and of pressed links in place of following them. */
export const SNIPPET_SCRIPT = `
const post = (message) => window.ReactNativeWebView.postMessage(JSON.stringify(message));
const reportHeight = () => post({ type: 'resize', height: document.body.scrollHeight });
document.addEventListener('click', (event) => {
  const link = event.target.closest('a');
  if (!link) return;
  event.preventDefault();
  post({ type: 'linkPress', href: link.href });
});
new ResizeObserver(reportHeight).observe(document.body);
setTimeout(reportHeight, 100);`;
