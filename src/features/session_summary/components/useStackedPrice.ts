import { useSessionPrice } from '@/features/active_session/components/useSessionPrice';
import type { WritePrice } from '@/features/tariffs/components/useTariffPrice';
import { DualPriceFormatTypeEnum } from '@/shared/formatting/dualPriceFormatters';

/** Returns the function that writes a session's amounts, with a second currency on a line of its own. */
export const useStackedPrice = (origin: Parameters<typeof useSessionPrice>[0]): WritePrice => {
  const price = useSessionPrice(origin);
  return (amount, options) => price(amount, { formatType: DualPriceFormatTypeEnum.Stacked, ...options });
};
