import { act } from '@testing-library/react-native';

import { api } from '@/app/cache/api';
import { navigateIn } from '@/app/routes/navigateTo';
import type { ChargingSession, EvseDetails, SessionStatusEnum, Tariff } from '@/backend_client';
import { OngoingSessionsEndpoints } from '@/features/active_session/data/ongoing/OngoingSessionsEndpoints';
import { setIsAdHoc } from '@/features/auth/data/state/authenticationSlice';

import { renderInApp } from '../../../../../test/renderInApp';
import { StartAdHocSessionButton } from './StartAdHocSessionButton';

let mockIsInView = true;
jest.mock('@/app/routes/navigateTo', () => ({ navigateIn: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => mockIsInView,
}));
jest.mock('./useStartAdHocSession', () => ({ useStartAdHocSession: () => ({}) }));

test.each<[string, boolean, SessionStatusEnum, string, number]>([
  ['who is there', true, 'starting', '1', 1],
  ['who is there, before the cable is in', true, 'waiting_for_start', '1', 1],
  ['who is elsewhere by now', false, 'starting', '1', 0],
  ['who looks at another charger meanwhile', true, 'waiting_for_start', '2', 0],
])('a session that begins is shown to a guest %s', async (_, isInView, status, evseId, times) => {
  mockIsInView = isInView;
  jest.mocked(navigateIn).mockClear();
  const { store, findByRole, findByText, unmount } = renderInApp(
    <StartAdHocSessionButton
      locationId={1001}
      evse={{ id: 1, identifier: '1' } as EvseDetails}
      tariff={{} as Tariff}
    />,
  );
  const sessions = [{ id: '12', locationId: 1001, evseId, status } as ChargingSession];
  act(() => {
    store.dispatch(
      OngoingSessionsEndpoints.util.upsertQueryEntries([
        { endpointName: 'getOngoingSessions', arg: undefined, value: [{ locationId: 1001, sessions }] },
      ]),
    );
    store.dispatch(setIsAdHoc(true));
  });
  await (evseId === '1' ? findByRole('button', { busy: true }) : findByText(/already have an active session/));
  expect(navigateIn).toHaveBeenCalledTimes(times);
  unmount();
  store.dispatch(api.util.resetApiState());
});
