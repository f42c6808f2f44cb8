import { Provider } from 'react-redux';

import { api } from '@/app/cache/api';
import { SessionReads } from '@/features/active_session/data/SessionReads';

import { renderInApp } from '../../../../../test/renderInApp';
import { UnpaidSessionButton } from './UnpaidSessionButton';

jest.mock('@/app/routes/useAppNavigation', () => ({ useAppNavigation: () => ({}) }));
jest.mock('@/app/backend/mobileSdk', () => {
  const getSessionUnpaid = async () => ({ session: { id: '30001' } });
  return { getMobileSDK: () => ({ until: () => ({ sessions: () => ({ getSessionUnpaid }) }) }) };
});

test('a refusal that names no session leads to it, though none was unpaid before', async () => {
  const { store, rerender, findByRole, unmount } = renderInApp(<></>);
  const value = { session: null };
  store.dispatch(SessionReads.util.upsertQueryEntries([{ endpointName: 'getSessionUnpaid', arg: undefined, value }]));
  rerender(
    <Provider store={store}>
      <UnpaidSessionButton sessionId={undefined} />
    </Provider>,
  );
  await findByRole('button');
  unmount();
  store.dispatch(api.util.resetApiState());
});
