import { memo } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { type ChargingSession, type SessionId, SessionStatusEnum } from '@/backend_client';
import { Alert, useTheme } from '@/design_system';
import { SessionAlert } from '@/features/locations/components/SessionAlert';
import { hasWalletSCAtransaction } from '@/features/payments/data/processor/transactionRules';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

import type { SteadySession } from '../../data/ongoing/SteadySession';
import { useCurrentSchedule, useLive } from '../../data/ongoing/useSessionAt';
import { allowanceLeft } from '../../data/rules/allowanceLeft';
import type { ChargingSessionControl } from '../control/useChargingSession';
import { LiveText } from '../statistics/LiveText';
import { EvseErrorCodAlert } from './EvseErrorCodAlert';
import { OptimizedOffPeakInfoAlert } from './OptimizedOffPeakInfoAlert';
import { WalletHoldNotice } from './WalletHoldNotice';

interface Props {
  session: SteadySession;
  control: ChargingSessionControl;
}

const MoveOnNotice = memo(function MoveOnNotice() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return <Alert dismissable title={t('session:running.notice')} style={{ marginBottom: theme.spacingS }} />;
});

const AllowanceNotice = ({ sessionId }: { sessionId: SessionId }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatEnergy } = useNumberFormatters();
  const hasAllowance = useLive(sessionId, (session) => session !== undefined && allowanceLeft(session) > 0);
  if (!hasAllowance) return null;
  const write = (session: ChargingSession) =>
    t('session:running.free_allowance', { freeAllowanceKwh: formatEnergy(allowanceLeft(session)) });
  return (
    <Alert
      // Else browsers would say it anew with each figure, in the middle of whatever they are reading.
      accessibilityRole="none"
      title={t('session:running.subscription')}
      message={<LiveText sessionId={sessionId} write={write} />}
      style={{ marginBottom: theme.spacingS }}
    />
  );
};

/** The notices between a session's figures and its buttons. */
export const SessionNotices = ({ session, control }: Props) => {
  const { t } = useTranslation();
  const { evseStatus, smartCharging, smartChargingSchedule, scaPendingTransaction: waiting } = session;
  return (
    <>
      {session.isUsingChargingAllowance && <AllowanceNotice sessionId={session.id} />}
      {session.status === SessionStatusEnum.WaitingForStart && !control.hasSessionEndedSuccessfully ? (
        <SessionAlert type="info" message={t('session:start.waiting-for-car-message')} />
      ) : (
        <MoveOnNotice />
      )}
      {waiting && hasWalletSCAtransaction(waiting) && <WalletHoldNotice key={waiting.id} transaction={waiting} />}
      {control.hasSessionEndedSuccessfully && (
        <SessionAlert type="info" message={t('session:running.waiting-for-stop-message')} />
      )}
      {control.sessionEndError && <SessionAlert type="danger" message={control.sessionEndError.errorMessage} />}
      {control.hasUpdateSessionError && <SessionAlert type="danger" message={t('session:running.boost-fail')} />}
      <EvseErrorCodAlert />
      <OptimizedOffPeakInfoAlert
        tariffId={control.evse?.tariffId}
        currentSmartChargingSchedule={useCurrentSchedule(session.id)}
        {...{ evseStatus, smartCharging, smartChargingSchedule }}
      />
    </>
  );
};
