import type { PriceTypeEnum } from '@/backend_client';

/**
 * What stands there: two posts at the kerb, a row in a car park, fast and slow ones at shops, a row of fast ones; or
 * chargers of another operator, which can be used ("partner") or are only shown ("foreign").
 */
export type SiteKind = 'street' | 'car park' | 'retail' | 'hub' | 'partner' | 'foreign';

export type Site = [
  name: string,
  address: string,
  latitude: number,
  longitude: number,
  kind: SiteKind,
  /** Where the usual prices don't hold. */
  priceType?: PriceTypeEnum,
];
