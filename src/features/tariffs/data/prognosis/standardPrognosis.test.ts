/*
 * Checks which fees of a period become lines of the prognosis, and in what order. The cases merge
 * their fees into one period from 06:00 to 18:00 and compare its lines, joined from header and
 * text, with the expected ones.
 */
import { t } from '@/app/localisation/texts';
import type { TariffPricePeriod } from '@/backend_client';

import type { RowOrder } from '../tables/PricingRow';
import { standardPrognosisRows } from './standardPrognosis';

// An idle fee of 0 with a unit of 15 gives a line, while a unit of 0 suppresses even a fee of 1.
test.each<[string, Partial<TariffPricePeriod>, RowOrder, string[]]>([
  [
    'free idling is a row, other fees of 0 are none',
    { connectionFee: 0, energyPerKwh: 0, duration: { billableUnit: 15, fee: 0 }, idle: { billableUnit: 15, fee: 0 } },
    {},
    ['Idle fee per 15 min: 0 priceForIdle'],
  ],
  ['fees without a unit', { duration: { billableUnit: 0, fee: 1 }, idle: { billableUnit: 0, fee: 1 } }, {}, []],
  [
    'the operator’s order, then the others',
    { connectionFee: 1, energyPerKwh: 2, duration: { billableUnit: 5, fee: 3 } },
    { durationFee: 1, energyPerKwh: 2 },
    ['Duration fee per 5 min: 3 priceForDuration', 'Fee per kWh: 2 priceForEnergy', 'Connection fee: 1 connectionFee'],
  ],
])('%s', (_, fees, order, expected) => {
  const [period] = standardPrognosisRows([{ startTime: '06:00', endTime: '18:00', ...fees }], {
    t,
    order,
    formatTime: String,
    // Appends the price field to the amount, so that an expected line also shows which field the
    // fee was priced under.
    price: (amount, field) => `${amount} ${field}`,
  });
  expect(period?.lines?.map(({ header, text }) => `${header} ${text}`)).toEqual(expected);
});
