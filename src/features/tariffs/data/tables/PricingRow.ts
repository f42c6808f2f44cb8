import type { Translate } from '@/app/localisation/texts';
import type { TariffOrdering } from '@/backend_client';
import type { PriceField } from '@/shared/formatting/fieldPriceFormatter';

/** One row of a price table. */
export interface PricingRow {
  /** Its place by the operator's order, lower first. */
  priority?: number;
  /** In bold above the header. */
  label?: string;
  /** Large, before the header: "Night". */
  heading?: string;
  header: string;
  /** A second line under the header. Of a list of pieces, every second one stands in bold. */
  note?: string | string[];
  text?: string;
  /** With these the row is a heading, and they stay under it wherever it is sorted. */
  lines?: PricingRow[];
}

export type RowOrder = TariffOrdering['components'];

/** How a table is written. */
export interface TableWriting {
  t: Translate;
  price: (amount: number, field?: PriceField) => string;
  formatTime: (time: string) => string;
  order?: RowOrder;
}
