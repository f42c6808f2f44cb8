import type { ConnectorVariant } from '../../components/connector/Connector';

const VARIANTS: readonly ConnectorVariant[] = [
  'ac',
  'avcon',
  'cable',
  'gb-t-dc',
  'cee16',
  'cee32',
  'chademo',
  'combo1',
  'combo2',
  'ccs1',
  'ccs2',
  'dc',
  'gb-t-ac',
  'inductive',
  'nema-5-20',
  'schuko',
  'nacs',
  'j1772',
  'type1',
  'type2',
  'type3',
  'type-e-french',
  'type-g-british',
  'type-j-swiss',
  'unoccupied',
];

/** Written as in the tables of props. */
export const CONNECTOR_VARIANTS = VARIANTS.map((variant) => `'${variant}'`).join(' | ');
