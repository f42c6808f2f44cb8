import { act } from '@testing-library/react-native';

import { offline, online } from '@/app/state/genericAppState';
import type { LocationDetails, Pin } from '@/backend_client';

import { renderInApp } from '../../../../../test/renderInApp';
import { ClustersService } from '../../data/pins/ClustersService';
import { zoomOnCoordinates } from '../../data/pins/MapArea';
import type { PinFeature } from '../../data/pins/PinFeature';
import { selectCurrentFavoritePinLocation, setFavoriteLocation, setPins } from '../../data/publicChargingSlice';
import { useMapPins } from './useMapPins';

jest.useFakeTimers();

const pin: PinFeature = {
  type: 'Feature',
  properties: { id: 1 } as Pin,
  geometry: { type: 'Point', coordinates: [13, 52] },
};

const renderMapPins = () => {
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
  return { store, seen, map, rest };
};

test('a chosen favourite stays chosen until the map has reached it', async () => {
  const { store, map, rest } = renderMapPins();
  store.dispatch(setFavoriteLocation({ pin, locationDetails: { id: 1 } as LocationDetails }));

  await rest();
  expect(selectCurrentFavoritePinLocation(store.getState())).toBeDefined();

  await act(async () => map()?.showAlone(pin));
  await rest();
  expect(selectCurrentFavoritePinLocation(store.getState())).toBeUndefined();
  expect(map()?.features).toEqual([pin]);
});

test('a favourite that no longer has a pin leaves the map as it was', async () => {
  const { store, map, rest } = renderMapPins();
  ClustersService.loadClusters([pin]);
  await rest();
  await act(async () => void store.dispatch(setPins([])));
  expect(map()?.features).toMatchObject([{ properties: { id: 1 } }]);
});

test('pins are read again when the network is back', async () => {
  const { store, seen, rest } = renderMapPins();
  await rest();
  await act(async () => void store.dispatch(offline()));
  seen.mockClear();
  await act(async () => void store.dispatch(online()));
  expect(seen.mock.calls.some(([{ isLoading }]) => isLoading)).toBe(true);
});

test('a failed read of pins is made again', async () => {
  const { seen, rest } = renderMapPins();
  await rest();
  seen.mockClear();
  await act(async () => jest.advanceTimersByTime(2000));
  expect(seen.mock.calls.some(([{ isLoading }]) => isLoading)).toBe(true);
});

test('the map takes its time over a new region, except after a press', async () => {
  const { map } = renderMapPins();
  const region = zoomOnCoordinates({ latitude: 52, longitude: 13 }, 17);
  await act(async () => map()?.onRegionSettled(region));
  expect(map()?.region).toBeUndefined();
  await act(async () => {
    map()?.hurry();
    map()?.onRegionSettled(region);
  });
  expect(map()?.region).toBeDefined();
});
