import { createLocalBackend } from '../../../local_backend/createLocalBackend';
import { type PlaceSearch, placesRequests } from './placesRequests';

const search: PlaceSearch = { googleApiKey: 'key', searchText: 'alexander', radius: 50_000, language: 'en' };
const berlin = { latitude: 52.52, longitude: 13.41 };

test('a place by its name, its position, and an address by position', async () => {
  const { url: placesUrl, close } = await createLocalBackend({ quiet: true });
  const { autocomplete, details, address } = placesRequests({ placesUrl, mapsUrl: placesUrl });
  const ask = async ({ url, body, ...rest }: { url: string; body?: object }) =>
    (await fetch(url, { ...rest, body: body && JSON.stringify(body) })).json();

  const found = await ask(autocomplete(search));
  const place = { placeId: expect.any(String), text: { text: expect.stringContaining('Alexanderplatz') } };
  expect(found).toEqual({ suggestions: [{ placePrediction: place }] });
  const { placeId } = found.suggestions[0].placePrediction;
  const { location } = await ask(details({ placeId, googleApiKey: 'key' }));
  expect(location).toEqual({ latitude: 52.5224, longitude: 13.4105 });
  expect(await ask(address({ ...location, googleApiKey: 'key', language: 'en' }))).toEqual({
    results: [{ formatted_address: 'Karl-Liebknecht-Straße 11, 10178 Berlin' }],
  });
  await close();
});

test.each([
  [{}, ['input', 'languageCode']],
  [{ location: berlin }, ['input', 'languageCode', 'locationBias']],
  [{ includedRegionCodes: ['de'] }, ['input', 'languageCode', 'includedRegionCodes']],
])('with %j only what is known goes out', (known, members) => {
  const { body } = placesRequests({}).autocomplete({ ...search, ...known });
  expect(Object.keys(JSON.parse(JSON.stringify(body)) as object)).toEqual(members);
});
