import type { PriceTypeEnum } from '@/backend_client';

/**
 * The kinds of sites: two posts at the kerb; a row in a car park; fast and slow chargers at shops; a row of fast ones;
 * chargers of another operator that can be used ("partner") or are only shown ("foreign").
 */
export type SiteKind = 'street' | 'car park' | 'retail' | 'hub' | 'partner' | 'foreign';

export type Site = [
  name: string,
  address: string,
  latitude: number,
  longitude: number,
  kind: SiteKind,
  /** Only given where the usual prices don't hold. */
  priceType?: PriceTypeEnum,
];
