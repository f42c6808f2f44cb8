/*
 * Two tables fix what may be opened: the first for pages and for links in texts, the second for
 * what a link into the app names. An address of the kind "page" must pass both checks of the first
 * table, one of the kind "text" only that for texts.
 */
import { isWebAddress } from '@/app/routes/isWebAddress';

import { isTextLink } from './isTextLink';
import { pageAsked } from './pageAsked';

// What counts is how the address begins: a web address further back, as behind the script, doesn't
// let it pass.
it.each([
  ['https://charge.demo/terms?v=2#prices', 'page'],
  ['HTTP://charge.demo', 'page'],
  ['mailto:help@charge.demo', 'text'],
  ['tel:+493023125199', 'text'],
  ['javascript:alert(1)', 'none'],
  [' javascript:alert(1)//https://charge.demo', 'none'],
  ['data:text/html,<script>alert(1)</script>', 'none'],
  ['file:///data/user/0/org.charge.demo/files', 'none'],
  ['intent://pay#Intent;end', 'none'],
  ['https://', 'none'],
  ['https:///etc/hosts', 'none'],
  ['/terms', 'none'],
  ['', 'none'],
])('"%s" leads to: %s', (address, kind) => {
  expect({ page: isWebAddress(address), text: isTextLink(address) }).toEqual({
    page: kind === 'page',
    text: kind !== 'none',
  });
});

// The source is decoded just once: `%2526` becomes `%26`, so the ampersand stays part of the
// value. A broken escape makes `decodeURIComponent` throw, which gives null.
it.each([
  ['an address', 'https://charge.demo/a', { address: 'https://charge.demo/a' }],
  ['an encoded address', 'https%3A%2F%2Fcharge.demo%2Fa%3Fb%3Dc%2526d', { address: 'https://charge.demo/a?b=c%26d' }],
  ['a broken escape', 'https://charge.demo/%E0%A4%A', null],
  ['an encoded script', 'javascript%3Aalert(1)', null],
  ['a file', 'file:///data/user/0', null],
])('a link into the app that names %s', (_, source, page) => {
  expect(pageAsked(source, false)).toEqual(page);
});
