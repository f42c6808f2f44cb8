import { useEffect } from 'react';

import { navigateIn } from '@/app/routes/navigateTo';
import { useAppStore } from '@/app/state/hooks';
import { selectIsChargingOrStarting } from '@/features/active_session/data/ongoing/selectIsChargingOrStarting';
import { SessionEndpoints } from '@/features/active_session/data/SessionEndpoints';
import { selectIsAdHoc } from '@/features/auth/data/state/authenticationSlice';

const selectUnpaid = SessionEndpoints.endpoints.getSessionUnpaid.select();

/** A guest who opens the app again has come to pay: the next start would be refused. */
export const useLeadGuestToBill = (): void => {
  const store = useAppStore();
  useEffect(() => {
    const state = store.getState();
    const session = selectUnpaid(state).data?.session;
    if (session && selectIsAdHoc(state) && !selectIsChargingOrStarting(state))
      navigateIn('PublicChargingStack', 'SessionSummary', { sessionId: session.id });
  }, [store]);
};
