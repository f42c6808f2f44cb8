/*
 * Documents the icon disc in its four types and with a countdown ring. One resized drawing feeds
 * the live samples and, through a helper that turns it into source text, the usage text too, so
 * changing its size here updates both. The JSX lines in the text are hand-written and must follow
 * the samples.
 */
import { IconCircle } from '../../components/icon_circle/IconCircle';
import type { DocPageRecord } from '../DocPageRecord';
import { customSvgPlug } from '../drawings/customSvgs';
import { drawingSource } from '../source/exampleSource';

/**
 * The copy spreads the shared drawing first and sets the size after it, so 120 by 108 wins over
 * any size the drawing brings. The shared object itself stays unchanged.
 */
const plug = { ...customSvgPlug, width: 120, height: 108 };

/**
 * In the countdown, ring and title are independent props: 25 draws a quarter of the ring, and 0:15
 * is plain text that is not computed from it. Code that shows a running countdown has to update
 * both.
 */
export const IconCirclePage: DocPageRecord = {
  title: 'IconCircle',
  blocks: [
    { text: 'A large disc with an icon that tells how something went, or how much time is left for it.' },

    { heading: 'Types' },
    { text: 'The types are "info", "success", "warning" and "danger"; "info" is the default.', gap: 's' },
    {
      // The first disc names no type and so shows the default, info; the other three set theirs.
      showcase: () => (
        <>
          <IconCircle customSVG={plug} />
          <IconCircle type="success" customSVG={plug} />
          <IconCircle type="warning" customSVG={plug} />
          <IconCircle type="danger" customSVG={plug} />
        </>
      ),
    },
    {
      snippet: `
${drawingSource('plug', plug)}

<IconCircle customSVG={plug} />
<IconCircle type="success" customSVG={plug} />
<IconCircle type="warning" customSVG={plug} />
<IconCircle type="danger" customSVG={plug} />`,
    },

    { heading: 'Countdown' },
    { text: 'A ring around the disc shows how much of a countdown is left, with a title below it.', gap: 's' },
    { showcase: () => <IconCircle type="success" customSVG={plug} countdownPercentage={25} title="0:15" /> },
    {
      snippet: `
${drawingSource('plug', plug)}

<IconCircle type="success" customSVG={plug} countdownPercentage={25} title="0:15" />`,
    },

    { heading: 'API' },
    {
      api: [
        {
          name: 'type',
          options: "'info' | 'success' | 'warning' | 'danger'",
          default: "'info'",
          description: "Sets the disc's colours.",
        },
        {
          name: 'customSVG',
          options:
            "{\n  viewBox: string;\n  d: string;\n  fillRule?: 'evenodd' | 'nonzero';\n  clipRule?: 'evenodd' | 'nonzero';\n  width?: number;\n  height?: number;\n}",
          description: 'Sets the icon, given as a record with its size.',
        },
        { name: 'iconColor', options: 'string', default: 'colorTextNormal', description: "Sets the icon's colour." },
        { name: 'title', options: 'string', description: 'Sets the large text below the disc.' },
        {
          name: 'countdownPercentage',
          options: 'number',
          default: '0',
          description: 'How much of the ring is drawn, from 0 to 100. At 0 there is a thin border instead.',
        },
        { name: 'all View props', description: "The component's outer element accepts every prop of View." },
      ],
    },
  ],
};
