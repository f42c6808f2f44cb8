import { act } from '@testing-library/react-native';

import { api } from '@/app/cache/api';
import { navigateIn } from '@/app/routes/navigateTo';
import type { ChargingSession, EvseDetails, Tariff } from '@/backend_client';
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

test.each([
  ['who waits for it on the start screen', true, 1],
  ['who is elsewhere by now', false, 0],
])('a session that begins is shown to a guest %s: %p', async (_, isInView, times) => {
  mockIsInView = isInView;
  jest.mocked(navigateIn).mockClear();
  const { store, findByRole, unmount } = renderInApp(
    <StartAdHocSessionButton locationId={1001} evse={{ id: 1 } as EvseDetails} tariff={{} as Tariff} />,
  );
  const sessions = [{ id: '12', locationId: 1001, evseId: '1', status: 'starting' } as ChargingSession];
  act(() => {
    store.dispatch(
      OngoingSessionsEndpoints.util.upsertQueryEntries([
        { endpointName: 'getOngoingSessions', arg: undefined, value: [{ locationId: 1001, sessions }] },
      ]),
    );
    store.dispatch(setIsAdHoc(true));
  });
  await findByRole('button', { busy: true });
  expect(navigateIn).toHaveBeenCalledTimes(times);
  unmount();
  store.dispatch(api.util.resetApiState());
});
