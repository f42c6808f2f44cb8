import { openApp, type TestApp } from '../../../../test/openApp';
import { MapEndpoints } from './MapEndpoints';
import { selectPins } from './publicChargingSlice';

const { getPin, getFilters } = MapEndpoints.endpoints;
const KOLLWITZPLATZ = 1076;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
});
afterAll(() => app.close());

test('a pin is found by its location, or the reason is told', async () => {
  const { dispatch } = app.store;
  const pin = await dispatch(getPin.initiate({ id: KOLLWITZPLATZ }));
  expect([pin.data?.properties.id, selectPins(app.store.getState())]).toEqual([KOLLWITZPLATZ, [pin.data]]);
  expect((await dispatch(getPin.initiate({ id: 5 }))).data).toBeNull();
  await app.control.intervene({ verb: 'GET', path: '/app/pins/{id}', loseAnswer: true });
  expect((await dispatch(getPin.initiate({ id: 6 }))).error).toEqual({ message: 'Failed to fetch pin by id' });
  await app.control.intervene({ verb: 'GET', path: '/app/pins/{id}', status: 200, body: {} });
  expect((await dispatch(getPin.initiate({ id: 7 }))).error).toEqual({ message: 'No pins result' });
});

test('the filters that an operator offers', async () => {
  const filters = await app.store.dispatch(getFilters.initiate());
  expect(filters.data?.enabled_filters).toMatchObject({ power: true });
});
