import type { Tariff } from '@/backend_client';
import { tariffs } from '../seeds/tariffs';
import type { LocalTime } from './localTime';
import { ratesOf, sessionFee, type Moment } from './ratesOf';

const at = (time: string, weekday: LocalTime['weekday'] = 'TUESDAY', day = '2026-12-29'): LocalTime => ({
  day,
  time,
  weekday,
});

const tariffOf = (priceType: string): Tariff => {
  const tariff = tariffs(Date.parse('2026-12-26')).find((each) => each.priceType === priceType);
  if (!tariff) throw new Error(`No tariff has the price type ${priceType}.`);
  return tariff;
};

describe('what a moment of charging costs', () => {
  test.each<[priceType: string, moment: Partial<Moment>, rates: [perKwh: number, perMinute: number, idle: number]]>([
    ['duration+energy', {}, [0.49, 0, 0.1]],
    ['duration+energy', { local: at('22:00') }, [0.49, 0, 0]],
    ['duration+energy time of day', { local: at('08:00'), minutes: 30 }, [0.52, 0, 0.1]],
    ['duration+energy time of day', { local: at('08:00'), minutes: 180 }, [0.52, 0.01, 0.1]],
    ['duration+energy time of day', { local: at('21:00'), minutes: 180 }, [0.39, 0, 0]],
    ['flat rate', {}, [0, 0, 0]],
    ['power levels', { power: 3 }, [0, 0.02, 0]],
    ['power levels', { power: 50 }, [0, 0.14, 0]],
    ['peak power levels', { power: 11, minutes: 180 }, [0, 0.07, 0]],
    ['peak power levels', { power: 11, minutes: 181 }, [0, 0.12, 0]],
    ['standard', { minutes: 180 }, [0.45, 0.01, 0.5 / 15]],
    ['standard', { minutes: 181 }, [0.45, 0, 0.5 / 15]],
    ['standard_tod', { local: at('06:00') }, [0.5, 0.1 / 15, 0.5 / 15]],
    ['standard_tod', { local: at('06:00', 'SATURDAY', '2026-12-26') }, [0.39, 0, 0]],
    ['optimised', { local: at('23:00') }, [0.33, 0, 0]],
    ['optimised', { local: at('06:00') }, [0.54, 0, 0]],
    ['optimised dynamic pricing', { isOptimised: true }, [0.38, 0, 0]],
    ['optimised dynamic pricing', { isOptimised: false, minutes: 241 }, [0.55, 0.02, 0]],
    ['optimised dynamic pricing', { local: at('20:00'), minutes: 241 }, [0.55, 0, 0]],
    ['pricing based time of usage', { local: at('06:00'), minutes: 60 }, [0.53, 0, 0]],
    ['pricing based time of usage', { local: at('06:00'), minutes: 61 }, [0.53, 0.02, 0]],
    ['pricing based time of usage', { local: at('23:59') }, [0.35, 0, 0]],
    ['pricing based time of usage', { local: at('12:00', 'FRIDAY', '2027-01-01') }, [0.29, 0, 0]],
    ['pricing based generic', { power: 50, local: at('12:00'), minutes: 130 }, [0.79, 0.05, 0.1]],
    ['pricing based generic', { power: 11, local: at('23:00'), minutes: 130 }, [0.59, 0, 0.1]],
  ])('%s: %j', (priceType, moment, [perKwh, perMinute, perIdleMinute]) => {
    const rates = ratesOf(tariffOf(priceType), {
      local: at('12:00'),
      power: 11,
      minutes: 10,
      isOptimised: false,
      ...moment,
    });
    expect(rates.perKwh).toBeCloseTo(perKwh, 6);
    expect(rates.perMinute).toBeCloseTo(perMinute, 6);
    expect(rates.perIdleMinute).toBeCloseTo(perIdleMinute, 6);
  });

  test('a night’s price holds over midnight', () => {
    const night = { startTime: '22:00', endTime: '06:00', priceComponents: [{ type: 'ENERGY', price: 0.2 }] } as const;
    const tariff = {
      priceType: 'pricing based time of usage',
      pricingBasedTouPeriods: [{ dayOfWeek: ['MONDAY'], periods: [night] }],
    } as unknown as Tariff;
    const perKwh = (local: LocalTime) => ratesOf(tariff, { local, power: 11, minutes: 1, isOptimised: false }).perKwh;
    expect([at('05:59'), at('22:00'), at('05:59', 'MONDAY', '2026-12-28')].map(perKwh)).toEqual([0.2, 0, 0]);
  });

  test.each([
    ['standard_tod', '12:00', 0.3],
    ['standard_tod', '03:00', 0],
    ['pricing based generic', '12:00', 0.5],
    ['flat rate', '12:00', 7.9],
    ['standard', '12:00', 0.4],
  ])('plugging in under %s at %s', (priceType, time, fee) => {
    expect(sessionFee(tariffOf(priceType), at(time))).toBe(fee);
  });
});
