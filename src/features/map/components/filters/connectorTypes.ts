import type { ConnectorTypeEnum } from '@/backend_client';

/** The kinds of plugs with their names, in the order of the tiles. */
export const connectorTypes: readonly (readonly [ConnectorTypeEnum, string])[] = [
  ['type1', 'Type 1'],
  ['type2', 'Type 2'],
  ['type3', 'Type 3'],
  ['ccs2', 'CCS 2'],
  ['chademo', 'CHAdeMO'],
  ['chaoji', 'ChaoJi'],
  ['schuko', 'Schuko'],
  ['gb-t-dc', 'GB/T DC'],
  ['gb-t-ac', 'GB/T AC'],
  ['j1772', 'J1772'],
  ['ccs1', 'CCS 1'],
  ['cee16', 'CEE 16'],
  ['cee32', 'CEE 32'],
  ['inductive', 'Inductive'],
  ['avcon', 'AVCON'],
  ['nema-5-20', 'NEMA 5-20'],
  ['nema-6-30', 'NEMA 6-30'],
  ['nema-6-50', 'NEMA 6-50'],
  ['nacs', 'NACS'],
  ['type-e-french', 'Type E'],
  ['type-g-british', 'Type G'],
  ['type-j-swiss', 'Type J'],
];
