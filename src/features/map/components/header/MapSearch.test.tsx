import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { api } from '@/app/cache/api';
import { MapPlacesCacheKeys } from '@/features/places/data/MapPlacesEndpoints';
import { PortalProvider } from '@/shared/portal/PortalProvider';

import { MapSearch } from './MapSearch';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/features/operator_settings/data/SettingsEndpoints', () => ({ useGetMapSearchSettingsQuery: () => ({}) }));
jest.mock('@/platform/geolocation/geolocation', () => ({ geolocation: { watchPosition: () => () => undefined } }));

const answer = { suggestions: [{}, { placePrediction: { placeId: 'P1', text: { text: 'Alexanderplatz, Berlin' } } }] };
const request = jest.fn<Promise<Response>, [string, RequestInit]>((url) =>
  Promise.resolve(new Response(JSON.stringify(url.endsWith('P1') ? { location: { latitude: 52.5 } } : answer))),
);
const store = configureStore({
  reducer: { api: api.reducer },
  middleware: (defaults) => defaults().concat(api.middleware),
});

beforeEach(() => {
  jest.useFakeTimers();
  globalThis.fetch = request as typeof fetch;
  render(
    <Provider store={store}>
      <PortalProvider>
        <MapSearch />
      </PortalProvider>
    </Provider>,
  );
});
afterEach(() => {
  store.dispatch(api.util.resetApiState());
  jest.useRealTimers();
});

const field = () => screen.getByTestId('SearchField');
const type = async (text: string, milliseconds: number) => {
  fireEvent.changeText(field(), text);
  await act(() => jest.advanceTimersByTimeAsync(milliseconds));
};
const suggestion = () => screen.queryByText('Alexanderplatz, Berlin');

test('searches when the typing pauses; a choice goes to the map', async () => {
  fireEvent(field(), 'focus');
  for (const text of ['A', 'Al', 'Ale']) await type(text, 300);
  expect(request).not.toHaveBeenCalled();
  await type('Alex', 500);
  expect(request).toHaveBeenCalledTimes(1);
  expect(request.mock.lastCall?.[1].body).toContain('"Alex"');

  fireEvent(field(), 'blur');
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(suggestion()).toBeNull();
  fireEvent(field(), 'focus');
  const found = suggestion();
  if (!found) throw new Error('The earlier suggestions are gone');
  fireEvent.press(found);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(field().props.value).toBe('Alexanderplatz, Berlin');
  expect(request).toHaveBeenCalledTimes(2);
  expect(store.getState().api.mutations[MapPlacesCacheKeys.GetDetails]?.data).toEqual({ location: { latitude: 52.5 } });
});
