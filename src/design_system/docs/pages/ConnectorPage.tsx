/*
 * Documents the connector icon in its sizes, plug variants, aliases and colours. The gallery and
 * its usage text are both derived from one list of plugs, so a plug added there appears in three
 * sizes and as one more line of text. Small builder functions return whole page blocks, which the
 * page places among its literal entries.
 */
import { Connector, type ConnectorProps, type ConnectorVariant } from '../../components/connector/Connector';
import type { DocPageRecord } from '../DocPageRecord';
import { styleRow } from './propRows';
import { CONNECTOR_VARIANTS } from './connectorVariants';

/**
 * Lists a plug under one name only: j1772, ccs1 and ccs2 are here, while type1, combo1 and combo2
 * are left to the section on aliases. The order here is also the order in the gallery and in the
 * text.
 */
const PLUGS: readonly ConnectorVariant[] = [
  'avcon',
  'gb-t-dc',
  'cee16',
  'cee32',
  'chademo',
  'ccs1',
  'ccs2',
  'gb-t-ac',
  'inductive',
  'nema-5-20',
  'schuko',
  'nacs',
  'j1772',
  'type2',
  'type3',
  'type-e-french',
  'type-g-british',
  'type-j-swiss',
];

const Connectors = ({ connectors }: { connectors: readonly ConnectorProps[] }) =>
  connectors.map((connector, index) => <Connector key={index} {...connector} />);

/**
 * Turns one size into a block with all 18 plugs: for M the first record has the variant avcon and
 * the size M. The const assertion on layout is needed because the function declares no return
 * type; the value would otherwise widen to string.
 */
const plugs = (size: ConnectorProps['size']) => ({
  showcase: () => <Connectors connectors={PLUGS.map((variant) => ({ variant, size }))} />,
  layout: 'row' as const,
});
/**
 * Leaves the size out, so the names are drawn at the default, S; aliases('type1', 'j1772') puts
 * the two icons into one row for comparison.
 */
const aliases = (...names: readonly ConnectorVariant[]) => ({
  showcase: () => <Connectors connectors={names.map((variant) => ({ variant }))} />,
  layout: 'row' as const,
});

export const ConnectorPage: DocPageRecord = {
  title: 'Connector',
  blocks: [
    { text: 'Draws the face of a plug type as an icon, in several sizes, variants and styles.' },

    { heading: 'Sizes' },
    { text: 'The sizes are "S", "M" and "L"; "S" is the default.', gap: 's' },
    { example: () => <Connectors connectors={[{}, { size: 'M' }, { size: 'L' }]} />, layout: 'row' },

    { heading: 'Plug Variants' },
    { text: 'There is a variant for each plug type; the default one is "schuko".', gap: 's' },
    plugs('S'),
    plugs('M'),
    plugs('L'),
    { snippet: PLUGS.map((variant) => `<Connector variant="${variant}" />`).join('\n') },

    { heading: 'Connector aliases' },
    { text: 'Some plug types answer to more than one name.', gap: 's' },
    aliases('type1', 'j1772'),
    aliases('combo1', 'ccs1'),
    aliases('combo2', 'ccs2'),
    {
      snippet: `
<Connector variant="type1" />
<Connector variant="j1772" />

<Connector variant="combo1" />
<Connector variant="ccs1" />

<Connector variant="combo2" />
<Connector variant="ccs2" />`,
    },

    { heading: 'Custom Icon Variants' },
    {
      example: () => (
        <Connectors
          connectors={[{ variant: 'ac' }, { variant: 'dc' }, { variant: 'cable' }, { variant: 'unoccupied' }]}
        />
      ),
      layout: 'row',
    },

    { heading: 'Connector color' },
    {
      // The colours arrive as an argument of the sample and are not imported, so it follows
      // whatever is passed in. The first three connectors name no variant and fall back to schuko.
      example: ({ colorTextMuted, colorPrimary }) => (
        <>
          <Connector iconColor={colorTextMuted} />
          <Connector iconColor={colorTextMuted} size="M" />
          <Connector iconColor={colorTextMuted} size="L" />
          <Connector variant="type1" iconColor={colorPrimary} />
          <Connector variant="type1" iconColor={colorPrimary} size="M" />
          <Connector variant="type1" iconColor={colorPrimary} size="L" />
        </>
      ),
      layout: 'row',
    },

    { heading: 'API' },
    {
      api: [
        { name: 'size', options: "'S' | 'M' | 'L'", default: "'S'", description: "Sets the connector's size." },
        {
          name: 'variant',
          options: CONNECTOR_VARIANTS,
          default: 'schuko',
          description: 'Chooses the connector icon that is drawn.',
        },
        { name: 'iconColor', options: 'string', default: 'colorTextNormal', description: "Sets the icon's colour." },
        styleRow("Custom styles for the connector's icon box.", 'TextStyle'),
      ],
    },
  ],
};
