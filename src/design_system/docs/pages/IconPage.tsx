/*
 * Builds the documentation record for the Icon component: an ordered list of blocks with texts,
 * live samples, source snippets and a property table. The live samples pass through Icons, which
 * turns plain prop objects into elements, so a sample is mostly a small array of props. Samples
 * with custom SVGs come in two forms, a drawing object in customSVG and a component in
 * externalSVG, and the second form is kept off the web. The snippet near the end is a hand-written
 * string next to those samples, apart from the two drawings that drawingSource writes into it when
 * the module loads.
 */
import { operatingSystem } from '@/platform/device/operatingSystem';

import { Icon, type IconProps } from '../../components/icon/Icon';
import { useTheme } from '../../theme/useTheme';
import { TextLink } from '../blocks/TextLink';
import type { DocPageRecord } from '../DocPageRecord';
import { ConnectorDrawing } from '../drawings/ConnectorDrawing';
import { customSvgDoublePlug, customSvgPlug } from '../drawings/customSvgs';
import { SvgComponent } from '../drawings/SvgComponent';
import { onPhones } from '../onPhones';
import { drawingSource } from '../source/exampleSource';
import { drawingRows, styleRow } from './propRows';

/**
 * Returns a bare array, so each Icon needs a key. The index serves, because the lists on this page
 * have a fixed order and can hold the same drawing twice, as the row of three external SVGs does,
 * which leaves no prop that is sure to be unique.
 */
const Icons = ({ icons }: { icons: readonly IconProps[] }) =>
  icons.map((icon, index) => <Icon key={index} {...icon} />);

/**
 * Listed from smallest to largest. The snippet leaves out the size prop for S because that is the
 * default, while the samples pass it explicitly.
 */
const SIZES = ['XS', 'S', 'M', 'L'] as const;

/**
 * Draws four icons from the drawing object and, except on the web, four more from the SVG
 * component, so eight on a phone and four in a browser. When iconColor is left out it goes on as
 * undefined, which lets one component serve both the "Sizes" and the "Colors" samples.
 */
const DrawingsInAllSizes = ({ iconColor }: { iconColor?: string }) => (
  <>
    <Icons icons={SIZES.map((size) => ({ size, iconColor, customSVG: customSvgPlug }))} />
    {operatingSystem !== 'web' && (
      <Icons icons={SIZES.map((size) => ({ size, iconColor, externalSVG: <SvgComponent /> }))} />
    )}
  </>
);

/**
 * Reads the theme through a hook, which React allows only during rendering. The page record
 * therefore holds this function itself rather than an element or a colour worked out when the
 * module loads.
 */
const DrawingsInColor = () => <DrawingsInAllSizes iconColor={useTheme().theme.colorPrimary} />;

/**
 * Blocks stand in reading order, and a text or heading belongs to the block after it, so move them
 * together.
 */
export const IconPage: DocPageRecord = {
  title: 'Icon',
  blocks: [
    {
      text: 'Draws a glyph of the design system\'s icon set, or a custom SVG, in several sizes and styles. How the icon set comes into the app is told on the "Introduction" page.',
    },

    { heading: 'Sizes' },
    { text: 'The sizes are XS, S, M and L; S is the default.', gap: 's' },
    {
      // toReversed returns a new array, giving L, M, S, XS here while SIZES keeps its order for
      // DrawingsInAllSizes. An in-place reverse would be rejected by the readonly tuple type.
      example: () => <Icons icons={SIZES.toReversed().map((size) => ({ size, icon: 'house' }))} />,
      layout: 'tight row',
    },

    { heading: 'Icon weights' },
    {
      text: 'The component takes glyphs of all four weights of the icon set: thin, light, regular and solid.',
      gap: 's',
    },
    {
      // The weight is part of the glyph name: -thin, -light and -fill are suffixes, and the
      // regular weight has none.
      example: () => (
        <Icons icons={[{ icon: 'house-thin' }, { icon: 'house-light' }, { icon: 'house' }, { icon: 'house-fill' }]} />
      ),
      layout: 'tight row',
    },

    { heading: 'Icon color' },
    {
      // The theme colours arrive as an argument, so no hook is needed. Each colour is also the
      // React key, which means the four must differ within a theme, or React reports duplicate
      // keys.
      example: ({ colorPrimary, colorSuccess, colorDanger, colorTextMuted }) =>
        [colorPrimary, colorSuccess, colorDanger, colorTextMuted].map((color) => (
          <Icon key={color} icon="house" iconColor={color} />
        )),
      layout: 'tight row',
    },

    { heading: 'Icon with custom SVG object' },
    {
      showcase: () => <Icons icons={[{ customSVG: customSvgPlug }, { customSVG: customSvgDoublePlug }]} />,
      layout: 'tight row',
    },

    { heading: 'Icon with custom SVG File' },
    {
      text: (
        <>
          When a custom SVG file is used, its fill attributes must be removed, or the configuration of{' '}
          <TextLink url="https://www.npmjs.com/package/react-native-svg-transformer">
            &apos;react-native-svg-transformer&apos;
          </TextLink>{' '}
          must be set up (Expo&apos;s web build does not support it).
        </>
      ),
      gap: 's',
    },
    ...onPhones({
      // The result of onPhones is spread into the list, so it has to be an array even for one
      // block. DrawingsInAllSizes makes its own platform check instead, since half of its icons
      // also belong on the web.
      showcase: () => (
        <Icons
          icons={[
            { externalSVG: <SvgComponent /> },
            { externalSVG: <ConnectorDrawing /> },
            { externalSVG: <SvgComponent /> },
          ]}
        />
      ),
      layout: 'tight row',
    }),
    { text: 'Sizes', gap: 's' },
    { showcase: () => <DrawingsInAllSizes />, layout: 'tight row' },
    { text: 'Colors', gap: 's' },
    { showcase: DrawingsInColor, layout: 'tight row' },
    {
      snippet: `
import { ConnectorPicture } from './ConnectorPicture';
import { PlugPicture } from './PlugPicture';

${drawingSource('customSvgPlug', customSvgPlug)}
${drawingSource('customSvgDoublePlug', customSvgDoublePlug)}
const { colorPrimary } = useTheme().theme;

<Icon customSVG={customSvgPlug} />
<Icon customSVG={customSvgDoublePlug} />

<Icon externalSVG={<PlugPicture />} />
<Icon externalSVG={<ConnectorPicture />} />
<Icon externalSVG={<PlugPicture />} />

<Icon size="XS" customSVG={customSvgPlug} />
<Icon customSVG={customSvgPlug} />
<Icon size="M" customSVG={customSvgPlug} />
<Icon size="L" customSVG={customSvgPlug} />
<Icon size="XS" externalSVG={<PlugPicture />} />
<Icon externalSVG={<PlugPicture />} />
<Icon size="M" externalSVG={<PlugPicture />} />
<Icon size="L" externalSVG={<PlugPicture />} />

<Icon size="XS" iconColor={colorPrimary} customSVG={customSvgPlug} />
<Icon iconColor={colorPrimary} customSVG={customSvgPlug} />
<Icon size="M" iconColor={colorPrimary} customSVG={customSvgPlug} />
<Icon size="L" iconColor={colorPrimary} customSVG={customSvgPlug} />
<Icon size="XS" iconColor={colorPrimary} externalSVG={<PlugPicture />} />
<Icon iconColor={colorPrimary} externalSVG={<PlugPicture />} />
<Icon size="M" iconColor={colorPrimary} externalSVG={<PlugPicture />} />
<Icon size="L" iconColor={colorPrimary} externalSVG={<PlugPicture />} />`,
    },

    { heading: 'API' },
    {
      api: [
        { name: 'size', options: "'XS' | 'S' | 'M' | 'L'", default: "'S'", description: "Sets the icon's size." },
        { name: 'icon', options: 'Phosphor 2 icon', description: 'Sets a glyph of the icon set.' },
        {
          name: 'iconColor',
          options: 'string',
          default: 'colorTextNormal',
          description: "Sets the icon's colour.",
        },
        ...drawingRows,
        styleRow("Custom styles for the icon's grid cell."),
      ],
    },
  ],
};
