import type { FastifyReply } from 'fastify';

const STYLE = `
:root { color-scheme: light dark; --accent: #098adc; }
:where(html) { font: 16px/1.5 system-ui, sans-serif; }
body { margin: 0; background: light-dark(#fff, #000); color: light-dark(#132126, #f2f3f4); }
#container { max-width: 34rem; margin: 0 auto; padding: 2rem 1.25rem; }
h1 { font-size: 1.5rem; line-height: 1.25; margin: 0 0 0.75rem; }
p { margin: 0 0 1rem; }
.choice { display: block; padding: 0.875rem 1rem; margin: 0.75rem 0; border-radius: 0.75rem; text-align: center; text-decoration: none; font-weight: 600; background: var(--accent); color: #fff; }
.quiet { background: light-dark(#e3e5e8, #193741); color: inherit; }`;

/** A browser shows these pages in a frame and can't see where they lead, so the pages tell the app. */
const SCRIPT = `
if (parent !== window) parent.postMessage(JSON.stringify({ type: 'navigation', url: location.href }), '*');`;

export const escapeHtml = (text: string): string =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

export const link = (address: string, label: string, isQuiet = false): string =>
  `<a class="choice${isQuiet ? ' quiet' : ''}" href="${escapeHtml(address)}">${escapeHtml(label)}</a>`;

/** A page in the operator's look. The title is plain text, the content HTML. */
export const html = (title: string, content: string): string => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>${STYLE}</style>
<script>${SCRIPT}</script>
</head>
<body><div id="container"><h1>${escapeHtml(title)}</h1>${content}</div></body>
</html>`;

export const sendPage = (reply: FastifyReply, page: string) => reply.type('text/html; charset=utf-8').send(page);
