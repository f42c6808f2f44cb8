import { openApp, type TestApp } from '../../../../test/openApp';
import { TariffsEndpoints } from './TariffsEndpoints';

jest.mock('@/app/cache/pause', () => ({ pause: () => Promise.resolve() }));

const {
  getTariffTouPricePeriods,
  getTariffPricePeriods,
  getTariffOffPeakSettings,
  getTariffOptimisedByEvseIdPricePeriods,
} = TariffsEndpoints.endpoints;

const EVSE = 20_001;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

test('prices of periods come as the backend tells them', async () => {
  const { dispatch } = app.store;
  const date = new Date().toISOString().slice(0, 10);
  const answers = await Promise.all([
    dispatch(getTariffTouPricePeriods.initiate(EVSE)),
    dispatch(getTariffPricePeriods.initiate({ tariffId: 10, date })),
    dispatch(getTariffOptimisedByEvseIdPricePeriods.initiate(EVSE)),
  ]);
  expect(answers.map(({ data }) => data)).toMatchObject([
    expect.anything(),
    expect.arrayContaining([expect.objectContaining({ startTime: '00:00' })]),
    { pricePeriods: expect.arrayContaining([expect.objectContaining({ start: '00:00' })]) },
  ]);
});

test('of the off-peak settings only the power is kept', async () => {
  const { data } = await app.store.dispatch(getTariffOffPeakSettings.initiate(EVSE));
  expect(data).toEqual(expect.any(Number));
});

test.each([
  { failure: { loseAnswer: true }, times: 2, expected: { isSuccess: true } },
  { failure: { status: 422, body: { errors: { date: ['Too late'] } } }, times: 3, expected: { isError: true } },
])('a read that fails $times times ends with $expected', async ({ failure, times, expected }) => {
  await app.control.forgetRequests();
  await app.control.intervene({ verb: 'GET', path: '/app/tariffs/10/price-periods', times, ...failure });
  const argument = { tariffId: 10, date: '2000-01-01' };
  const answer = await app.store.dispatch(getTariffPricePeriods.initiate(argument, { forceRefetch: true }));
  expect(answer).toMatchObject(expected);
  expect(await app.control.requests()).toHaveLength(3);
});
