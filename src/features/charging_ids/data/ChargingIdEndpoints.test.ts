import type { IdTagTypeEnum } from '@/backend_client';

import { openApp, type TestApp } from '../../../../test/openApp';
import { PcidEndpoints } from './PcidEndpoints';
import { RfIdEndpoints, setRfIdTagBeingSetUp } from './RfIdEndpoints';

const { getRfIdTags, getRfIdTagBeingSetUp, createRfIdTag, updateRfIdTag, deleteRfIdTag } = RfIdEndpoints.endpoints;
const { getPcids, createPcid, issueEmaid, updatePcid } = PcidEndpoints.endpoints;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  await app.control.reset();
  await app.holdToken();
});
afterAll(() => app.close());

const listed = (type: IdTagTypeEnum) => getRfIdTags.select(type)(app.store.getState()).data;
const beingSetUp = () => getRfIdTagBeingSetUp.select()(app.store.getState()).data;

test('a card’s life shows in the list of cards, without asking for it again', async () => {
  const { dispatch } = app.store;
  const { data: before = [] } = await dispatch(getRfIdTags.initiate('rfid'));
  await dispatch(getRfIdTagBeingSetUp.initiate());
  await app.control.forgetRequests();

  const card = { token: '04AABBCC', name: 'Blue card' };
  const { data: created } = await dispatch(createRfIdTag.initiate(card));
  if (!created) throw new Error('No card');
  expect(listed('rfid')).toEqual([...before, created]);

  dispatch(setRfIdTagBeingSetUp(created));
  await dispatch(updateRfIdTag.initiate({ id: String(created.id), type: 'rfid', payload: { name: 'Red card' } }));
  expect(listed('rfid')).toEqual([...before, { ...created, name: 'Red card' }]);
  expect(beingSetUp()).toEqual({});

  dispatch(setRfIdTagBeingSetUp({ id: null }));
  expect(beingSetUp()).toEqual({ id: null });
  await dispatch(deleteRfIdTag.initiate({ id: created.id, type: 'rfid' }));
  expect([listed('rfid'), beingSetUp()]).toEqual([before, {}]);
  expect(listed('mac_address')).toBeUndefined();
  expect(await app.control.requests('GET')).toEqual([]);
});

test('a card that another user has is refused under its field, and the list stays', async () => {
  const { dispatch } = app.store;
  const card = { token: '04AABBCC', name: 'Blue card' };
  await dispatch(createRfIdTag.initiate(card));
  const { data: before } = await dispatch(getRfIdTags.initiate('rfid', { forceRefetch: true }));
  const { error } = await dispatch(createRfIdTag.initiate(card));
  expect(error).toMatchObject({ response: { status: 422, data: { errors: { token: [expect.any(String)] } } } });

  await app.control.intervene({ verb: 'POST', path: '/app/profile/rfids', loseAnswer: true });
  const lost = await dispatch(createRfIdTag.initiate({ token: '04DD', name: 'Lost' }));
  expect(lost.error).not.toHaveProperty('response');
  expect(listed('rfid')).toEqual(before);
});

test('a vehicle and its contract identifiers are read again after each change that succeeded', async () => {
  const { dispatch } = app.store;
  const watched = dispatch(getPcids.initiate());
  await watched;
  await app.control.forgetRequests();

  const vehicle = { pcId: 'too short', name: 'Van', vehicleType: 'company' as const };
  const refused = await dispatch(createPcid.initiate(vehicle));
  expect(refused.error).toMatchObject({ response: { data: { errors: { pcId: [expect.any(String)] } } } });
  await app.control.intervene({ verb: 'POST', path: '/app/contract-certificate-request', loseAnswer: true });
  expect((await dispatch(createPcid.initiate(vehicle))).error).not.toHaveProperty('response');
  expect(await app.control.requests('GET')).toEqual([]);

  const { data: created } = await dispatch(createPcid.initiate({ ...vehicle, pcId: 'WBA12345678901234' }));
  await dispatch(issueEmaid.initiate({ pcidId: created?.id ?? 0 }));
  const { data } = await watched.refetch();
  expect(data?.at(-1)).toMatchObject({ name: 'Van', idTags: [{ status: 'active' }] });
  watched.unsubscribe();
});

test('a vehicle that another device has renamed keeps its name when this one changes its type', async () => {
  const { dispatch } = app.store;
  const { data: [vehicle] = [] } = await dispatch(getPcids.initiate());
  if (!vehicle) throw new Error('No vehicle');
  const change = (name: string, vehicleType: 'company' | 'private') =>
    dispatch(
      updatePcid.initiate({
        provisioningCertificateId: vehicle.id,
        values: { name, vehicleType },
        beginning: vehicle,
      }),
    );
  // What the other device did is heeded only if it can be read.
  await app.control.intervene({ verb: 'GET', path: '/app/contract-certificate-request', status: 500 });
  await change('Renamed', 'private');
  await change(vehicle.name ?? '', 'company');
  const { data } = await dispatch(getPcids.initiate(undefined, { forceRefetch: true }));
  expect(data?.[0]).toMatchObject({ name: 'Renamed', vehicleType: 'company' });
});
