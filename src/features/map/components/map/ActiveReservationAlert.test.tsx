import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigateTo } from '@/app/routes/navigateTo';
import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { LocationEndpoints } from '@/features/locations/data/record/LocationEndpoints';
import { ReservationEndpoints } from '@/features/locations/data/reservations/ReservationEndpoints';

import { renderInApp } from '../../../../../test/renderInApp';
import { ActiveReservationAlert } from './ActiveReservationAlert';

const mockIsFocused = jest.fn();
jest.mock('@/app/routes/useAppNavigation', () => ({ useAppNavigation: () => ({ isFocused: mockIsFocused }) }));
jest.mock('@/app/routes/navigateTo', () => ({ navigateTo: jest.fn() }));

const RESERVATION = { id: 5, evseId: 7, evseIdentifier: '400101', status: 'queued' } as const;
const LOOKED_UP = { evseIdentifier: '400101', locations: [{ id: 3 }] };

test('leads to the reserved charger, unless the user has gone elsewhere before its place was found', async () => {
  const { store } = renderInApp(<ActiveReservationAlert />);
  const arg = { evseIdentifier: '400101', operatorCountry: undefined };
  const value = LOOKED_UP as never;
  await act(async () => {
    store.dispatch(
      ReservationEndpoints.util.upsertQueryEntries([
        { endpointName: 'getActiveReservation', arg: undefined, value: RESERVATION },
      ]),
    );
    store.dispatch(
      LocationEndpoints.util.upsertQueryEntries([{ endpointName: 'getLocationByEvseIdentifier', arg, value }]),
    );
    store.dispatch(setIsAuthenticated(true));
  });
  const press = (isFocused: boolean) => {
    mockIsFocused.mockReturnValue(isFocused);
    return act(async () => fireEvent.press(screen.getByText(/queue/i)));
  };
  await press(false);
  expect(navigateTo).not.toHaveBeenCalled();
  await press(true);
  expect(navigateTo).toHaveBeenCalledWith('StartChargingSession', { locationId: 3, evseId: 7 });
});
