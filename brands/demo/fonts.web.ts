import cyrillicExt from '@fontsource-variable/inter/files/inter-cyrillic-ext-wght-normal.woff2';
import cyrillic from '@fontsource-variable/inter/files/inter-cyrillic-wght-normal.woff2';
import greekExt from '@fontsource-variable/inter/files/inter-greek-ext-wght-normal.woff2';
import greek from '@fontsource-variable/inter/files/inter-greek-wght-normal.woff2';
import latinExt from '@fontsource-variable/inter/files/inter-latin-ext-wght-normal.woff2';
import latin from '@fontsource-variable/inter/files/inter-latin-wght-normal.woff2';
import vietnamese from '@fontsource-variable/inter/files/inter-vietnamese-wght-normal.woff2';
import ranges from '@fontsource-variable/inter/unicode.json';

import { themeConfigurationSettings } from './brandConfiguration';

const FILES: Record<keyof typeof ranges, string> = {
  cyrillic,
  'cyrillic-ext': cyrillicExt,
  greek,
  'greek-ext': greekExt,
  latin,
  'latin-ext': latinExt,
  vietnamese,
};

const { fontFamily } = themeConfigurationSettings.fonts;
const WEIGHTS = { Regular: 400, Medium: 500, Semibold: 600, Bold: 700, Extrabold: 800 };

const isScript = (name: string): name is keyof typeof ranges => name in ranges;

/** One file holds all weights of a script; `font-weight` chooses the one that a face shows. */
export const fontFaceRules: string = Object.entries(WEIGHTS)
  .flatMap(([face, weight]) =>
    Object.keys(ranges)
      .filter(isScript)
      .map(
        (script) =>
          `@font-face{font-family:${fontFamily}-${face};font-weight:${weight};font-display:swap;` +
          `src:url(${FILES[script]}) format("woff2");unicode-range:${ranges[script]}}`,
      ),
  )
  .join('\n');
