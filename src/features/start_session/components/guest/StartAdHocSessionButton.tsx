import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { navigateIn } from '@/app/routes/navigateTo';
import { SessionStatusEnum, type Tariff } from '@/backend_client';
import { Alert, Button } from '@/design_system';
import { useOngoingSessions } from '@/features/active_session/data/ongoing/useOngoingSessions';
import { isSessionOver } from '@/features/active_session/data/ongoing/sessionStage';
import { hasActiveRunningSession } from '@/features/active_session/data/rules/sessionRules';
import { EvseAlerts } from '@/features/locations/components/evse/EvseAlerts';
import { isEVSEAvailable, isEvseOccupiedByCurrentUser } from '@/features/locations/data/evseRules';
import { useOperatorStatus } from '@/features/operator_country/data/useOperatorStatus';
import { useGetPaymentSettingsQuery } from '@/features/operator_settings/data/SettingsEndpoints';
import { triggerFeedback } from '@/platform/haptics/triggerFeedback';

import { UnpaidSessionButton } from '../panel/UnpaidSessionButton';
import type { Charger } from '../screen/Charger';
import { NewPriceAlert } from '../screen/NewPriceAlert';
import { PreAuthorizationAdHocMessage } from './PreAuthorizationAdHocMessage';
import { useStartAdHocSession } from './useStartAdHocSession';

interface Props extends Charger {
  tariff: Tariff;
}

export const StartAdHocSessionButton = (charger: Props) => {
  const { t } = useTranslation();
  const isInView = useIsFocused();
  const { evse, tariff } = charger;
  const { startAdHocSession, isLoading, newPrice, hasLoginFailed, sessionStartError } = useStartAdHocSession(charger);
  const { data: paymentSettings, isLoading: areSettingsLoading } = useGetPaymentSettingsQuery(
    useOperatorStatus().operatorCountry,
  );
  const hasProcessor = Boolean(paymentSettings?.paymentProcessor?.type);
  const { currentData: groups, isUninitialized, isFetching, isError } = useOngoingSessions();
  const sessions = groups?.flatMap((group) => group.sessions);
  const session = sessions?.find(({ status }) => hasActiveRunningSession(status)) ?? sessions?.[0];
  // A press drops the token that is held, and with it the only way to stop a session that waits or isn't read yet.
  const mayBeCharging = !isUninitialized && (!sessions || isFetching || isError || !sessions.every(isSessionOver));
  const isRunning = hasActiveRunningSession(session?.status);

  // A guest has one session, wherever it runs. Who has gone elsewhere meanwhile isn't fetched back.
  const showSession = useEffectEvent(() => {
    if (!isInView) return;
    triggerFeedback('impactHeavy');
    navigateIn('ActiveSessionStack', 'ActiveSession', {
      evseId: session?.evseId,
      locationId: session?.locationId ?? undefined,
    });
  });
  useEffect(() => {
    if (isRunning) showSession();
  }, [isRunning]);

  return (
    <>
      {session?.status === SessionStatusEnum.Failed && (
        <Alert type="danger" title={t('session:start.failed-message')} />
      )}
      {sessionStartError?.errorMessage ? <Alert type="warning" title={sessionStartError.errorMessage} /> : null}
      {sessionStartError?.shouldShowUnpaidSessionButton && (
        <UnpaidSessionButton sessionId={sessionStartError.sessionId} />
      )}
      {(hasLoginFailed || (!hasProcessor && !areSettingsLoading)) && (
        <Alert type="warning" title={t('session:start.ad-hoc-charging-open-wizard-error')} />
      )}
      <PreAuthorizationAdHocMessage tariff={tariff} />
      {hasProcessor && <Alert type="info" title={t('session:start.ad-hoc-charging-explanation')} />}
      <EvseAlerts
        evse={evse}
        isOccupiedByUser={isEvseOccupiedByCurrentUser(session?.evseId, evse.identifier)}
        isReservedByUser={false}
      />
      <NewPriceAlert price={newPrice} />
      <Button
        leftIcon="question"
        disabled={isRunning || mayBeCharging || !hasProcessor || !isEVSEAvailable(evse, undefined)}
        isLoading={isLoading || session?.status === SessionStatusEnum.Starting}
        loadingText={t('session:start.button-loading')}
        onPress={startAdHocSession}
      >
        {t('session:start.ad-hoc-charging')}
      </Button>
    </>
  );
};
