import { expectAccessible } from '../harness/expectAccessible';
import { button, text } from '../harness/locators';
import { expect, road } from '../harness/road';
import { setVisibility } from '../harness/setVisibility';

const BY_THE_HOUR = { tariff: 8, link: '/scanQR/400123' };
const STANDARD = { tariff: 9, link: '/scanQR/400124' };
const BY_THE_DAY = { tariff: 10, link: '/scanQR/400131' };
const TIME_OF_USE = { tariff: 14, link: '/scanQR/400147' };

const energy = (startTime: string, endTime: string, price: number) => ({
  startTime,
  endTime,
  priceComponents: [{ type: 'ENERGY' as const, price }],
});

// A Wednesday, 23:30.
road.use({
  driver: 'anna@charge.demo',
  stored: { 'operator.country': 'DE' },
  timezoneId: 'Europe/Berlin',
  startsAt: '2026-03-04T22:30:00Z',
  expectedErrors: /status of 503/,
});

road(
  'a table in two currencies and without tax, and what more the operator has to say',
  async ({ page, context, backend }) => {
    await backend.changeTariff(STANDARD.tariff, { operatorCountry: 'BG', arePricesTaxInclusive: false });
    await page.goto(STANDARD.link);
    await expect(text(page, 'Prices exclude sales tax.')).toBeVisible();
    await expect(text(page, /0,40\s€ \/ 0,78\sлв. \(\+ tax\)/)).toBeVisible();
    await expect(text(page, '(only for the first 180 min)')).toBeVisible();
    await button(page, 'Info').click();
    await expect(page.frameLocator('iframe').getByText('wind and sun')).toBeVisible();
    await expect(page.locator('iframe')).toBeVisible();
    await expect(button(page, 'Learn more')).toBeInViewport();
    const [opened] = await Promise.all([context.waitForEvent('page'), button(page, 'Learn more').click()]);
    await expect(opened).toHaveURL(/documents\/report/);
  },
);

road(
  'the night’s price holds over midnight, and the drawer tells the price of the moment',
  async ({ page, backend }) => {
    await backend.changeTariff(TIME_OF_USE.tariff, {
      pricingBasedTouPeriods: [
        { dayOfWeek: ['WEDNESDAY'], periods: [energy('22:00', '00:30', 0.21)] },
        { dayOfWeek: ['THURSDAY'], periods: [energy('00:30', '22:00', 0.55)] },
        { dayOfWeek: ['SUNDAY'], periods: [energy('00:00', '00:00', 0.33)] },
      ],
    });
    await backend.changeOperator('DE', { priceFields: { unitPriceFormatter: 'unitPriceFormatter' } });
    await page.goto(TIME_OF_USE.link);
    await expect(text(page, '0,210 €/kWh')).toBeVisible();

    await page.clock.setSystemTime('2026-03-04T23:45:00Z');
    await button(page, 'View detailed pricing').click();
    const drawer = page.getByTestId('generic-tou-drawer');
    await expect(drawer.getByRole('button')).toHaveText([/Thu/, /Sun/]);
    await drawer.getByRole('button', { name: /Sun/ }).click();
    await expect(drawer.getByText(/kWh/)).toHaveText(['0,330 €/kWh']);
    await drawer.getByRole('button', { name: /Thu/ }).click();
    await expect(drawer.getByText(/kWh/)).toHaveText(['0,550 €/kWh']);
    await expectAccessible(page, 'the drawer');

    await setVisibility(page, 'hidden');
    await setVisibility(page, 'visible');
    await expect(page.getByText('0,210 €/kWh')).toHaveCount(0);
  },
);

road('a day that can’t be read shows no other day’s prices, one that is over today’s', async ({ page, backend }) => {
  await page.goto(BY_THE_DAY.link);
  await button(page, 'Price prognosis').click();
  await expect(text(page, '0,360 €')).toBeVisible();
  await expectAccessible(page, 'the prognosis');

  for (let attempt = 0; attempt < 3; attempt++) {
    await backend.intervene({ verb: 'GET', path: `/app/tariffs/${BY_THE_DAY.tariff}/price-periods`, status: 503 });
  }
  await page.getByRole('combobox', { name: 'Date' }).click();
  await text(page, '07.03.2026').click();
  await expect(text(page, 'Something went wrong')).toBeVisible();
  await expect(page.getByText('0,360 €')).toHaveCount(0);

  await page.getByRole('combobox', { name: 'Date' }).click();
  await text(page, '08.03.2026').click();
  await expect(text(page, '0,390 €')).toBeVisible();

  await setVisibility(page, 'hidden');
  await page.clock.setSystemTime('2026-03-09T07:00:00Z');
  await setVisibility(page, 'visible');
  await expect(text(page, '0,360 €')).toBeVisible();
});

road.describe('when the clocks go back', () => {
  road.use({ startsAt: '2026-10-25T00:10:00Z' });

  road('one slot of the hour that comes twice is the present one', async ({ page, backend }) => {
    await backend.changeTariff(BY_THE_HOUR.tariff, { pricingPeriodInMinutes: 30 });
    await page.goto(BY_THE_HOUR.link);
    await button(page, 'Price prognosis').click();
    await expect(page.getByText('02:00 - 02:30')).toHaveCount(2);
    await expect(page.getByTestId('prognosis-current-price')).toHaveCount(1);
  });
});
