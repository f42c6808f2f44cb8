/*
 * Checks that neither a query, even one with a slash, nor a fragment gets into the name.
 */
import { fileNameOf } from './fileNameOf';

test.each(['https://a.example/reports/q1.pdf', 'https://a.example/q1.pdf?signature=a/b#page=2'])(
  '%s is kept as q1.pdf',
  (address) => expect(fileNameOf(address)).toBe('q1.pdf'),
);
