import type { Translate } from '@/app/localisation/texts';
import type { TariffOrdering } from '@/backend_client';
import type { PriceField } from '@/shared/formatting/fieldPriceFormatter';

/** One row of a price table. */
export interface PricingRow {
  /** The row's place in the operator's order, lowest first. */
  priority?: number;
  /** Shown in bold above the header. */
  label?: string;
  /** Shown large before the header: "Night". */
  heading?: string;
  header: string;
  /** A second line under the header. In a list of texts, every second one is bold. */
  note?: string | string[];
  text?: string;
  /** The rows below this one, which is then their heading. Sorting keeps them together. */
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
