import type { Translate } from '@/app/localisation/texts';
import type { Tariff } from '@/backend_client';

/** A tariff in a few words. `price` formats an amount; it is missing while the tariff's currency isn't known. */
export const shortPriceOf = (tariff: Tariff, price: ((amount: number) => string) | undefined, t: Translate): string => {
  const { priceType, priceForSession, priceForEnergy, priceForDuration, pricingPeriodInMinutes } = tariff;
  if (priceType === 'charging not allowed') return '';
  if (priceType === 'free') return t('location:price.free');
  if (priceType !== 'flat rate' && priceType !== 'duration+energy') return t('location:price.view-price');
  if (!price) return '';
  if (priceType === 'flat rate') return price(Number(priceForSession ?? 0));

  const [energy, duration] = [Number(priceForEnergy ?? 0), Number(priceForDuration ?? 0)];
  if (!(energy > 0)) return `${price(duration)}/${pricingPeriodInMinutes ?? ''}${t('units:minute-static')}`;
  return duration > 0 ? t('location:price.view-price') : t('units:pkwh', { value: price(energy) });
};
