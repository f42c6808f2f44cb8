import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { api } from '@/app/cache/api';
import { createAppStore } from '@/app/store/createAppStore';
import { SessionReads } from '@/features/active_session/data/SessionReads';

import { UnpaidSessionButton } from './UnpaidSessionButton';

jest.mock('@/app/routes/useAppNavigation', () => ({ useAppNavigation: () => ({}) }));
jest.mock('@/app/backend/mobileSdk', () => {
  const getSessionUnpaid = async () => ({ session: { id: '30001' } });
  return { getMobileSDK: () => ({ until: () => ({ sessions: () => ({ getSessionUnpaid }) }) }) };
});

test('a refusal that names no session leads to it, though none was unpaid before', async () => {
  const store = createAppStore();
  const value = { session: null };
  store.dispatch(SessionReads.util.upsertQueryEntries([{ endpointName: 'getSessionUnpaid', arg: undefined, value }]));
  const { findByRole, unmount } = render(
    <Provider store={store}>
      <UnpaidSessionButton sessionId={undefined} />
    </Provider>,
  );
  await findByRole('button');
  unmount();
  store.dispatch(api.util.resetApiState());
});
