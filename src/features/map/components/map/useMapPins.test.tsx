import { act } from '@testing-library/react-native';

import type { LocationDetails, Pin } from '@/backend_client';

import { renderInApp } from '../../../../../test/renderInApp';
import { type PinFeature, selectCurrentFavoritePinLocation, setFavoriteLocation, zoomOnCoordinates } from '../../data';
import { useMapPins } from './useMapPins';

jest.useFakeTimers();

test('a chosen favourite outlasts the rests of the map until it has been shown', async () => {
  const seen = jest.fn<void, [ReturnType<typeof useMapPins>]>();
  const Probe = () => {
    seen(useMapPins(() => undefined));
    return null;
  };
  const { store } = renderInApp(<Probe />);
  const map = () => seen.mock.lastCall?.[0];
  const rest = () =>
    act(async () => {
      map()?.onRegionSettled(zoomOnCoordinates({ latitude: 52, longitude: 13 }, 17));
      await jest.advanceTimersByTimeAsync(1000);
    });
  const pin: PinFeature = {
    type: 'Feature',
    properties: { id: 1 } as Pin,
    geometry: { type: 'Point', coordinates: [13, 52] },
  };
  store.dispatch(setFavoriteLocation({ pin, locationDetails: { id: 1 } as LocationDetails }));

  await rest();
  expect(selectCurrentFavoritePinLocation(store.getState())).toBeDefined();

  await act(async () => map()?.showAlone(pin));
  await rest();
  expect(selectCurrentFavoritePinLocation(store.getState())).toBeUndefined();
  expect(map()?.features).toEqual([pin]);
});
