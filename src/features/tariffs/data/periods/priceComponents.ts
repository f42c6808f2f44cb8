import type { Translate } from '@/app/localisation/texts';
import type { PriceComponentTypeEnum } from '@/backend_client';
import { PRICE_COMPONENT_DISPLAY_ORDER, type PriceComponent } from '@/backend_client';

const CATEGORIES = {
  ENERGY: { name: 'energy', icon: 'lightning' },
  TIME: { name: 'duration', icon: 'hourglass' },
  IDLE: { name: 'idle-fee', icon: 'timer' },
  FLAT: { name: 'session-fees', icon: 'charging-station' },
  FLAT_TOU: { name: 'connection', icon: 'plug' },
} as const;

export const isComponentType = (type: string): type is PriceComponentTypeEnum => Object.hasOwn(CATEGORIES, type);

export const getCategoryDetails = (type: PriceComponentTypeEnum, t: Translate) => ({
  title: t(`session:start.generic-tou-pricing.labels.${CATEGORIES[type].name}`),
  icon: CATEGORIES[type].icon,
});

export const getLocalizedUnitSuffix = (type: PriceComponentTypeEnum | undefined, t: Translate): string => {
  if (type === 'ENERGY') return `/${t('units:kwh-static')}`;
  return type === 'TIME' || type === 'IDLE' ? t('units:per-hour') : '';
};

/** A duration as "45 min", "2 h" or "1 h 30 min". */
export const formatGracePeriodTime = (minutes: number, t: Translate): string => {
  const inMinutes = `${minutes % 60} ${t('units:minute-static')}`;
  if (minutes < 60) return inMinutes;
  const inHours = `${Math.floor(minutes / 60)} ${t('units:hour-static')}`;
  return minutes % 60 ? `${inHours} ${inMinutes}` : inHours;
};

/** Writes a price with its unit behind it. */
export type WriteUnitPrice = (amount: number, unit: string) => string;

/** One tile for each kind of price, and a footnote for each that has a grace period. */
export const priceTiles = (
  components: readonly PriceComponent[] | null | undefined,
  t: Translate,
  write: WriteUnitPrice,
) => {
  const taken = (components ?? []).filter(
    ({ type }, index, all) => isComponentType(type) && all.findIndex((each) => each.type === type) === index,
  );
  const withGrace = taken.filter(({ gracePeriodInSeconds }) => Number(gracePeriodInSeconds) > 0);
  const starsOf = (component: PriceComponent) => '*'.repeat(withGrace.indexOf(component) + 1);
  const placeOf = ({ type }: PriceComponent) => PRICE_COMPONENT_DISPLAY_ORDER.indexOf(type);
  return {
    tiles: [...taken]
      .sort((one, other) => placeOf(one) - placeOf(other))
      .map((component) => {
        const { type, price } = component;
        const { title, icon } = getCategoryDetails(type === 'FLAT' ? 'FLAT_TOU' : type, t);
        return {
          type,
          icon,
          title: title + starsOf(component),
          price: write(price ?? Number.NaN, getLocalizedUnitSuffix(type, t)),
        };
      }),
    footnotes: withGrace.map((component) => {
      const time = formatGracePeriodTime(Math.round(Number(component.gracePeriodInSeconds) / 60), t);
      return starsOf(component) + t('session:start.generic-tou-pricing.grace-period-footnote', { time });
    }),
  };
};

export type PriceTile = ReturnType<typeof priceTiles>['tiles'][number];
