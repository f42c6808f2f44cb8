import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector, useAppStore } from '@/app/state/hooks';
import { useOnForeground } from '@/app/state/useOnForeground';
import { Alert } from '@/design_system';
import { AuthenticationService, selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data';
import { PressArea } from '@/shared/press_area/PressArea';

import { selectIsChargingOrStarting, useGetIdleFeeEligibleSessionQuery } from '../../data';
import { useOpenSummary } from '../useOpenSummary';

/** The user's car has finished and still takes up the charger. */
export const IdleFeeEligibleSessionAlert = () => {
  const { t } = useTranslation();
  const store = useAppStore();
  const openSummary = useOpenSummary();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const isGuest = useAppSelector(selectIsAdHoc);
  const { currentData, refetch } = useGetIdleFeeEligibleSessionQuery(undefined, { skip: !isSignedIn && !isGuest });
  const session = currentData?.session;

  // A guest who has driven off meanwhile is done with the app, unless they charge again.
  const lookAgain = async () => {
    if (!session) return;
    const { data, isSuccess } = await refetch();
    const state = store.getState();
    if (isSuccess && !data.session && selectIsAdHoc(state) && !selectIsChargingOrStarting(state)) {
      store.dispatch(AuthenticationService.resetAdHocState());
    }
  };
  useOnForeground(() => void lookAgain());

  if (!session) return null;
  const hasGrace = Number(session.idleGraceMinutesLeft) > 0;
  return (
    <PressArea onPress={() => openSummary(session)}>
      <Alert
        accessibilityRole="none"
        type="warning"
        title={t(`session:summary.idle-fees.map-notice-${hasGrace ? 'grace-period' : 'apply-idle-fees'}`)}
      />
    </PressArea>
  );
};
