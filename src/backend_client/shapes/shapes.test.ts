import { SDK } from '../SDK';

const answering = (body: unknown) => {
  const sdk = new SDK('https://backend.example', { clientId: 'id', clientSecret: 'secret' });
  jest.spyOn(sdk, 'get').mockResolvedValue(body);
  return sdk;
};

type Read = (sdk: SDK) => Promise<unknown>;
const profile: Read = (sdk) => sdk.profile().getProfile({});
const cards: Read = (sdk) => sdk.rfid().getProfileRfids();

test.each<[unknown, Read]>([
  ['<html>', profile],
  [null, profile],
  [[], profile],
  [{}, profile],
  [{}, cards],
  [{ data: {} }, cards],
])('%j is a failed read', async (body, read) => {
  await expect(read(answering(body))).rejects.toMatchObject({ code: 'ERR_BAD_RESPONSE' });
});

test.each<[unknown, unknown, Read]>([
  [{ isEnabled: true }, { isEnabled: true, countries: [] }, (sdk) => sdk.settings().getSettingOperator({})],
  [[{ key: 'DE' }, null], [{ key: 'DE', states: [] }], (sdk) => sdk.countries().getCountries({})],
  [{ data: [{ id: '7' }] }, [{ id: 7 }], cards],
  [{ session: { id: 7 } }, { session: { id: '7' } }, (sdk) => sdk.sessions().getSessionActive({})],
  [
    {
      locations: [
        { id: '1', zones: null },
        { id: 2, zones: [null, { evses: null }] },
      ],
    },
    {
      locations: [
        { id: 1, zones: [] },
        { id: 2, zones: [{ evses: [] }] },
      ],
      tariffs: [],
    },
    (sdk) => sdk.locations().getLocationById({ id: 1 }),
  ],
  [
    {
      locations: [
        {
          id: 1,
          zones: [{ evses: [{ id: 2, identifier: 400101, label: 1 }] }],
          workingHours: { monday: 'closed', friday: [null] },
          images: 'a.jpg',
        },
      ],
    },
    {
      locations: [
        {
          id: 1,
          zones: [{ evses: [{ id: 2, identifier: '400101', label: '1', connectors: [] }] }],
          workingHours: { monday: [], friday: [] },
        },
      ],
      tariffs: [],
    },
    (sdk) => sdk.locations().getLocationById({ id: 1 }),
  ],
])('%j is read as %j', async (body, sound, read) => {
  expect(await read(answering(body))).toEqual(sound);
});
