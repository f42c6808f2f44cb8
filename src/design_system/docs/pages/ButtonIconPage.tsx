import { ButtonIcon } from '../../components/button_icon/ButtonIcon';
import type { DocPageRecord } from '../DocPageRecord';
import { customSvgDoublePlug, customSvgPlug } from '../drawings/customSvgs';
import { SvgComponent } from '../drawings/SvgComponent';
import { onPhones } from '../onPhones';

const CustomDrawings = () => (
  <>
    <ButtonIcon accessibilityLabel="Plug" size="M" customSVG={customSvgPlug} />
    <ButtonIcon accessibilityLabel="Double plug" size="M" customSVG={customSvgDoublePlug} />
    <ButtonIcon accessibilityLabel="Plug" size="L" customSVG={customSvgPlug} />
    <ButtonIcon accessibilityLabel="Double plug" size="L" customSVG={customSvgDoublePlug} />
  </>
);

const ExternalDrawings = () =>
  (['M', 'M', 'L', 'L'] as const).map((size, index) => (
    <ButtonIcon key={index} accessibilityLabel="Plug" size={size} externalSVG={<SvgComponent />} />
  ));

export const ButtonIconPage: DocPageRecord = {
  title: 'ButtonIcon',
  blocks: [
    { text: 'An interactive component for actions, drawn with a glyph of the icon set or with a vector drawing.' },

    { heading: 'Sizes' },
    { text: 'The sizes are M and L; M is the default.', gap: 's' },
    {
      showcase: () => (
        <>
          <ButtonIcon accessibilityLabel="Delete" size="M" icon="trash" />
          <ButtonIcon accessibilityLabel="Delete" size="L" icon="trash" />
        </>
      ),
      layout: 'row',
    },
    {
      snippet: `
import { ButtonIcon } from '@/design_system';

<ButtonIcon size="M" icon="trash" style={{ marginEnd: theme.spacingXS }} />
<ButtonIcon size="L" icon="trash" />`,
    },

    { heading: 'ButtonIcon weights' },
    { text: 'The button supports all four weights of the icon set: thin, light, regular and solid.', gap: 's' },
    {
      showcase: () =>
        (['trash-thin', 'trash-light', 'trash', 'trash-fill'] as const).map((icon) => (
          <ButtonIcon key={icon} accessibilityLabel="Delete" icon={icon} />
        )),
      layout: 'row',
    },
    {
      snippet: `
import { ButtonIcon } from '@/design_system';

<ButtonIcon icon="trash-thin" />
<ButtonIcon icon="trash-light" />
<ButtonIcon icon="trash" />
<ButtonIcon icon="trash-fill" />`,
    },

    { heading: 'ButtonIcon with custom or external SVG' },
    { showcase: CustomDrawings, layout: 'row' },
    ...onPhones({ showcase: ExternalDrawings, layout: 'row' }),
    {
      snippet: `
import { ButtonIcon } from '@/design_system';
import { PlugPicture } from './PlugPicture';

const customSvgPlug = {
  viewBox: '0 0 40 36',
  fillRule: 'evenodd',
  clipRule: 'evenodd',
  d: 'M7.61,1…Z',
};
const customSvgDoublePlug = {
  viewBox: '0 0 26 35',
  fillRule: 'evenodd',
  clipRule: 'evenodd',
  d: 'M6,1h14…Z',
};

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
      showcase: () => (
        <>
          <ButtonIcon accessibilityLabel="Facebook" plain size="M" icon="facebook-logo" />
          <ButtonIcon accessibilityLabel="Google" plain size="L" icon="google-logo" />
        </>
      ),
      layout: 'row',
    },
    {
      snippet: `
import { ButtonIcon } from '@/design_system';

<ButtonIcon plain size="M" icon="facebook-logo" style={{ marginEnd: theme.spacingXS }} />
<ButtonIcon plain size="L" icon="google-logo" />`,
    },

    { heading: 'Disabled' },
    { text: 'Buttons can be shown disabled.', gap: 's' },
    {
      showcase: () => (
        <>
          <ButtonIcon accessibilityLabel="Delete" disabled size="M" icon="trash" />
          <ButtonIcon accessibilityLabel="Delete" disabled size="L" icon="trash" />
          <ButtonIcon accessibilityLabel="Facebook" disabled plain size="M" icon="facebook-logo" />
          <ButtonIcon accessibilityLabel="Google" disabled plain size="L" icon="google-logo" />
        </>
      ),
      layout: 'row',
    },
    {
      snippet: `
import { ButtonIcon } from '@/design_system';

<ButtonIcon disabled size="M" icon="trash" style={{ marginEnd: theme.spacingXS }} />
<ButtonIcon disabled size="L" icon="trash" />
<ButtonIcon disabled plain size="M" icon="facebook-logo" style={{ marginEnd: theme.spacingXS }} />
<ButtonIcon disabled plain size="L" icon="google-logo" />`,
    },

    { heading: 'API' },
    {
      api: [
        { name: 'size', options: "'M' | 'L'", default: "'M'", description: "The button's size." },
        { name: 'icon', options: 'GlyphName', description: 'Sets a glyph of the icon set.' },
        {
          name: 'customSVG',
          options:
            "{\n  viewBox: string;\n  d: string;\n  fillRule?: 'evenodd' | 'nonzero';\n  clipRule?: 'evenodd' | 'nonzero';\n}",
          description: 'Sets a custom vector icon, given as a record.',
        },
        { name: 'externalSVG', options: 'ReactElement', description: 'Sets a vector icon from a file of its own.' },
        {
          name: 'plain',
          options: 'boolean',
          default: 'false',
          description: 'When true, the background goes and the button looks like the bare icon. It stays pressable.',
        },
        {
          name: 'disabled',
          options: 'boolean',
          default: 'false',
          description: 'When true, the user cannot interact with the button.',
        },
        {
          name: 'style',
          options: 'StyleProp<ViewStyle> | undefined',
          default: 'undefined',
          description: 'Custom styles for the button.',
        },
        {
          name: 'all Pressable props',
          description: 'Every prop of Pressable can be used, except "style", which has its own type here.',
        },
      ],
    },
  ],
};
