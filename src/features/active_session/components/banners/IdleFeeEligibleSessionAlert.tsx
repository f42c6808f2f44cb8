/*
 * Warns about a session that may cost idle fees and opens its summary when pressed. The session
 * comes from a query that is skipped while useMayHaveSessions says no, and without a session
 * nothing is drawn.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import { useOnForeground } from '@/app/state/useOnForeground';
import { Alert } from '@/design_system';
import { PressArea } from '@/shared/press_area/PressArea';

import { endGuestStay } from '../../data/ongoing/guestStay';
import { useMayHaveSessions } from '../../data/ongoing/useMayHaveSessions';
import { isIdlingFree } from '../../data/rules/idleFees';
import { useGetIdleFeeEligibleSessionQuery } from '../../data/SessionEndpoints';
import { useOpenSummary } from '../useOpenSummary';

/** Tells that the user's car has finished but still occupies the charger. */
export const IdleFeeEligibleSessionAlert = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const openSummary = useOpenSummary();
  const { currentData } = useGetIdleFeeEligibleSessionQuery(undefined, { skip: !useMayHaveSessions() });
  const session = currentData?.session;

  // A guest who has driven off meanwhile may be forgotten now.
  useOnForeground(() => void (session && dispatch(endGuestStay())));

  // Stays below the hooks, which React needs in the same order at every render.
  if (!session) return null;
  // Number() makes 0 of null and NaN of undefined, and neither is above 0, so isIdlingFree then
  // decides alone. With 5 minutes left, the grace-period text is chosen without asking it.
  const isFreeYet = Number(session.idleGraceMinutesLeft) > 0 || isIdlingFree(session);
  return (
    <PressArea onPress={() => openSummary(session)}>
      <Alert
        accessibilityRole="none"
        type="warning"
        title={t(`session:summary.idle-fees.map-notice-${isFreeYet ? 'grace-period' : 'apply-idle-fees'}`)}
      />
    </PressArea>
  );
};
