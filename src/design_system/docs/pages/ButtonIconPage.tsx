/*
 * Documents the icon button in its sizes, glyph weights, plain and disabled looks, and with vector
 * drawings in place of a glyph. Samples are functions or components, so they create their elements
 * on rendering, whereas the usage text is assembled once when the module loads. That text takes
 * the two drawings from the same constants as the live sample, but the JSX lines under them are
 * written by hand and must follow changes to the samples.
 */
import { ButtonIcon } from '../../components/button_icon/ButtonIcon';
import type { DocPageRecord } from '../DocPageRecord';
import { customSvgDoublePlug, customSvgPlug } from '../drawings/customSvgs';
import { SvgComponent } from '../drawings/SvgComponent';
import { onPhones } from '../onPhones';
import { drawingSource } from '../source/exampleSource';
import { drawingRows, flagRow, styleRow } from './propRows';

/**
 * The fragment adds no view, so the four buttons become direct children of whatever holds the
 * sample. The labels differ with the drawing because an icon alone gives a screen reader no text.
 */
const CustomDrawings = () => (
  <>
    <ButtonIcon accessibilityLabel="Plug" size="M" customSVG={customSvgPlug} />
    <ButtonIcon accessibilityLabel="Double plug" size="M" customSVG={customSvgDoublePlug} />
    <ButtonIcon accessibilityLabel="Plug" size="L" customSVG={customSvgPlug} />
    <ButtonIcon accessibilityLabel="Double plug" size="L" customSVG={customSvgDoublePlug} />
  </>
);

/**
 * The index serves as key because the sizes repeat: with the size as key, M and L would each occur
 * twice among siblings. The const assertion keeps the entries as the literals M and L; without it
 * they would widen to string and no longer fit a prop that takes just those two.
 */
const ExternalDrawings = () =>
  (['M', 'M', 'L', 'L'] as const).map((size, index) => (
    <ButtonIcon key={index} accessibilityLabel="Plug" size={size} externalSVG={<SvgComponent />} />
  ));

/**
 * The result of onPhones is spread into the blocks, so it supplies a list of entries, not a single
 * one. Headings are entries of the same flat list and own nothing, so a section is moved by moving
 * its heading together with the entries after it.
 */
export const ButtonIconPage: DocPageRecord = {
  title: 'ButtonIcon',
  blocks: [
    { text: 'An interactive component for actions, drawn with a glyph of the icon set or with a vector drawing.' },

    { heading: 'Sizes' },
    { text: 'The sizes are M and L; M is the default.', gap: 's' },
    {
      example: () => (
        <>
          <ButtonIcon accessibilityLabel="Delete" size="M" icon="trash" />
          <ButtonIcon accessibilityLabel="Delete" size="L" icon="trash" />
        </>
      ),
      layout: 'row',
    },

    { heading: 'ButtonIcon weights' },
    { text: 'The button supports all four weights of the icon set: thin, light, regular and solid.', gap: 's' },
    {
      // Thin, light and solid have a suffix in the glyph name, while the regular weight is the
      // bare name trash. The names are distinct, so they can serve as keys.
      example: () =>
        (['trash-thin', 'trash-light', 'trash', 'trash-fill'] as const).map((icon) => (
          <ButtonIcon key={icon} accessibilityLabel="Delete" icon={icon} />
        )),
      layout: 'row',
    },

    { heading: 'ButtonIcon with custom or external SVG' },
    { showcase: CustomDrawings, layout: 'row' },
    ...onPhones({ showcase: ExternalDrawings, layout: 'row' }),
    {
      snippet: `
import { PlugPicture } from './PlugPicture';

${drawingSource('customSvgPlug', customSvgPlug)}
${drawingSource('customSvgDoublePlug', customSvgDoublePlug)}

<ButtonIcon size="M" customSVG={customSvgPlug} />
<ButtonIcon size="M" customSVG={customSvgDoublePlug} />
<ButtonIcon size="L" customSVG={customSvgPlug} />
<ButtonIcon size="L" customSVG={customSvgDoublePlug} />

<ButtonIcon size="M" externalSVG={<PlugPicture />} />
<ButtonIcon size="M" externalSVG={<PlugPicture />} />
<ButtonIcon size="L" externalSVG={<PlugPicture />} />
<ButtonIcon size="L" externalSVG={<PlugPicture />} />`,
    },

    { heading: 'Plain' },
    { text: 'A button that must look like a bare icon, yet stay pressable, is plain.', gap: 's' },
    {
      example: () => (
        <>
          <ButtonIcon accessibilityLabel="Facebook" plain size="M" icon="facebook-logo" />
          <ButtonIcon accessibilityLabel="Google" plain size="L" icon="google-logo" />
        </>
      ),
      layout: 'row',
    },

    { heading: 'Disabled' },
    { text: 'Buttons can be shown disabled.', gap: 's' },
    {
      example: () => (
        <>
          <ButtonIcon accessibilityLabel="Delete" disabled size="M" icon="trash" />
          <ButtonIcon accessibilityLabel="Delete" disabled size="L" icon="trash" />
          <ButtonIcon accessibilityLabel="Facebook" disabled plain size="M" icon="facebook-logo" />
          <ButtonIcon accessibilityLabel="Google" disabled plain size="L" icon="google-logo" />
        </>
      ),
      layout: 'row',
    },

    { heading: 'API' },
    {
      api: [
        { name: 'size', options: "'M' | 'L'", default: "'M'", description: "The button's size." },
        { name: 'icon', options: 'GlyphName', description: 'Sets a glyph of the icon set.' },
        ...drawingRows,
        flagRow('plain', 'When true, the background goes and the button looks like the bare icon. It stays pressable.'),
        flagRow('disabled', 'When true, the user cannot interact with the button.'),
        styleRow('Custom styles for the button.'),
        {
          name: 'all Pressable props',
          description: 'Every prop of Pressable can be used, except "style", which has its own type here.',
        },
      ],
    },
  ],
};
