/*
 * Supplies the introduction of the design system's documentation as pure data, headings and texts
 * plus one shell snippet, with no live samples.
 */
import type { DocPageRecord } from '../DocPageRecord';

/**
 * The only import is a type, which is erased when compiled, so loading this record pulls in no
 * component or theme code. The command in the snippet takes glyph names with the weight as a
 * suffix: trash is regular, trash-light is light and trash-fill is solid. Each weight that the app
 * draws has to be named separately.
 */
export const IntroductionPage: DocPageRecord = {
  title: 'Introduction',
  blocks: [
    {
      text: 'The design system is a component library that supplies every building block for consistent screens, made after strict guidelines.',
    },

    { heading: 'Branding and Themes' },
    {
      text: 'Theme switching is at the core of the design system. Every component accepts variations of style that keep to the principles it is built on, so the library takes on the traits of a brand easily. The "Theme" page tells how.',
    },

    { heading: 'Source' },
    { text: 'The library holds components, utility functions and tools for theming.' },

    { heading: 'External code dependencies' },
    {
      text: 'The icons come from an outside vector icon set that is not part of the library. The app ships only the glyphs that it draws; they are taken over from the icon package by name, as shown below.',
    },
    {
      snippet: `
# the names are those of the package's files
npm install --save-dev @phosphor-icons/core
npx tsx scripts/add_glyphs.ts trash trash-light trash-fill`,
    },

    { heading: 'Assets' },
    {
      text: 'The design system relies on fonts from outside: they come from packages of their own, and the app says which family it uses.',
    },

    { heading: 'Usage with other libraries' },
    {
      text: 'Use the design system as a framework that suffices by itself, and do not mix it with other style or component libraries.',
    },
  ],
};
