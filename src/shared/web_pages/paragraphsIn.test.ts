/*
 * Checks how HTML is cut into texts: inline tags vanish, closing tags and breaks end a text, empty
 * ones are dropped, and only a closing `p` gives margins.
 */
import { paragraphsIn } from './paragraphsIn';

test.each([
  ['Free', [['Free', false]]],
  [
    '<p>One <b>word</b></p>\n<p class="x">Two</p>',
    [
      ['One word', true],
      ['Two', true],
    ],
  ],
  [
    '<ul><li>One</li><li>Two</li></ul>Three<br/>Four',
    [
      ['One', false],
      ['Two', false],
      ['Three', false],
      ['Four', false],
    ],
  ],
  ['<p></p>', []],
])('%s', (html, paragraphs) => {
  expect(paragraphsIn(html).map(({ text, hasMargins }) => [text, hasMargins])).toEqual(paragraphs);
});
