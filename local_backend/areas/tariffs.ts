import { object, string } from 'yup';
import type { Answers } from '../http/Answers';
import { read } from '../http/read';
import { localTime } from '../rules/localTime';
import { standardPeriods, touPrice, touPricePeriods, touPriceSlots } from '../rules/pricePeriods';
import { findCharger, findEvse, found } from '../world/find';
import type { World } from '../world/World';
import { operatorIn } from '../world/operatorOf';

const twoDigits = (hour: number): string => `${String(hour % 24).padStart(2, '0')}:00`;

/** The tariff and the country of an EVSE, be it a public one or one at home. */
const pricesAt = (world: World, code = '') => {
  const inPublic = findEvse(world, code);
  if (inPublic) return { tariff: world.tariffs.get(inPublic.evse.tariffId ?? 0), country: inPublic.place.country };
  const { evses, operatorCountry } = found(findCharger(world, code)).record;
  return { tariff: world.tariffs.get(evses[0]?.tariff?.id ?? 0), country: operatorCountry };
};

export const tariffsArea = {
  getTariffByEvseIdTariffGroup: ({ path }, { world }) => ({
    tariffGroup: found(findEvse(world, path['evseId'] ?? '')?.evse.tariffId),
  }),

  getTariffOptimisedByEvseIdPricePeriods: ({ path }, { world }) => {
    const basePrice = Number(pricesAt(world, path['evseId']).tariff?.priceForEnergyAtDay ?? 0.5);
    const pricePeriods = Array.from({ length: 24 }, (_, hour) => ({
      start: twoDigits(hour),
      end: twoDigits(hour + 1),
      price: touPrice(basePrice, hour),
    }));
    return { pricePeriods };
  },

  getTariffTouByEvseIdPricePeriods: ({ path }, { world, clock }) => {
    const { tariff, country } = pricesAt(world, path['evseId']);
    const { timeZone } = operatorIn(world, country);
    const basePrice = Number(tariff?.priceForEnergy ?? 0.5);
    const granularity = tariff?.pricingPeriodInMinutes;
    if (granularity) return touPriceSlots(basePrice, clock.now(), granularity, (moment) => localTime(moment, timeZone));
    const hourAt = (moment: number) => Number(localTime(moment, timeZone).time.slice(0, 2));
    return touPricePeriods(basePrice, clock.now(), hourAt);
  },

  getTariffByTariffGroupPricePeriods: ({ path, query }, { world, clock }) => {
    const tariff = found(world.tariffs.get(Number(path['tariffGroup'])));
    const today = localTime(clock.now(), operatorIn(world, tariff.operatorCountry).timeZone).day;
    return standardPeriods(read(object({ date: string().default(today) }), query).date);
  },

  getChargePointByEvseIdOffPeakSettings: ({ path }, { world }) => ({
    maxPower: found(findEvse(world, path['evseId'] ?? '')).evse.maxPower / 1000,
  }),
} satisfies Partial<Answers>;
