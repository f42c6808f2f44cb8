import { object, string } from 'yup';
import type { Answers } from '../http/Answers';
import { read } from '../http/read';
import { localTime } from '../rules/localTime';
import { standardPeriods, touPrice, touPricePeriods } from '../rules/pricePeriods';
import { findEvse, found } from '../world/find';
import { operatorIn } from '../world/operatorOf';

const twoDigits = (hour: number): string => `${String(hour % 24).padStart(2, '0')}:00`;

export const tariffsArea = {
  getTariffByEvseIdTariffGroup: ({ path }, { world }) => ({
    tariffGroup: found(findEvse(world, path['evseId'] ?? '')?.evse.tariffId),
  }),

  getTariffOptimisedByEvseIdPricePeriods: ({ path }, { world }) => {
    const { evse } = found(findEvse(world, path['evseId'] ?? ''));
    const basePrice = Number(world.tariffs.get(evse.tariffId ?? 0)?.priceForEnergyAtDay ?? 0.5);
    const pricePeriods = Array.from({ length: 24 }, (_, hour) => ({
      start: twoDigits(hour),
      end: twoDigits(hour + 1),
      price: touPrice(basePrice, hour),
    }));
    return { pricePeriods };
  },

  getTariffTouByEvseIdPricePeriods: ({ path }, { world, clock }) => {
    const { evse, place } = found(findEvse(world, path['evseId'] ?? ''));
    const { timeZone } = operatorIn(world, place.country);
    const basePrice = Number(world.tariffs.get(evse.tariffId ?? 0)?.priceForEnergy ?? 0.5);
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
