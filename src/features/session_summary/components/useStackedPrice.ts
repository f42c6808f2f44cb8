import { useSessionPrice } from '@/features/active_session/components/useSessionPrice';
import type { WritePrice } from '@/features/tariffs/components/useTariffPrice';
import { DualPriceFormatTypeEnum } from '@/shared/formatting/dualPriceFormatters';

/** Writes amounts in a session's currency, and a second currency on a line of its own. */
export const useStackedPrice = (origin: Parameters<typeof useSessionPrice>[0]): WritePrice => {
  const price = useSessionPrice(origin);
  return (amount, options) => price(amount, { formatType: DualPriceFormatTypeEnum.Stacked, ...options });
};
