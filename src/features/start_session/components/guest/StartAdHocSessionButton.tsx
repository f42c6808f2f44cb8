import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { navigateIn } from '@/app/routes/navigateTo';
import { SessionStatusEnum, type Tariff } from '@/backend_client';
import { Alert, Button } from '@/design_system';
import {
  isSessionOver,
  isSessionToBegin,
  isSessionUnderWay,
} from '@/features/active_session/data/ongoing/sessionStage';
import { useIsOwnIdleCar } from '@/features/active_session/data/ongoing/useIsOwnIdleCar';
import { useOngoingSessions } from '@/features/active_session/data/ongoing/useOngoingSessions';
import { hasActiveRunningSession } from '@/features/active_session/data/rules/sessionRules';
import { whyStartFailed } from '@/features/active_session/data/rules/whyStartFailed';
import { EvseAlerts } from '@/features/locations/components/evse/EvseAlerts';
import { isEVSEAvailable, isEvseOccupiedByCurrentUser } from '@/features/locations/data/evseRules';
import { useOperatorStatus } from '@/features/operator_country/data/useOperatorStatus';
import { useGetPaymentSettingsQuery } from '@/features/operator_settings/data/SettingsEndpoints';
import { triggerFeedback } from '@/platform/haptics/triggerFeedback';
import { useAnnouncement } from '@/shared/forms/useAnnouncement';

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
  useAnnouncement(
    hasLoginFailed ? t('session:start.ad-hoc-charging-open-wizard-error') : sessionStartError?.errorMessage,
  );
  const { currentData: groups, isUninitialized, isFetching, isError } = useOngoingSessions();
  const sessions = groups?.flatMap((group) => group.sessions);
  const session = sessions?.find(isSessionUnderWay) ?? sessions?.[0];
  // A press would replace the guest's token, which a running session still needs. An unread list may contain one.
  const mayBeCharging = !isUninitialized && (!sessions || isFetching || isError || !sessions.every(isSessionOver));
  const isHere = isEvseOccupiedByCurrentUser(session?.evseId, evse.identifier);
  const isOwnIdleCar = useIsOwnIdleCar(evse);
  const isUnderWay = session !== undefined && isSessionUnderWay(session);
  const isPreparing = isHere && session !== undefined && isSessionToBegin(session);
  const isToBeSeen = isPreparing || hasActiveRunningSession(session?.status);

  // Shows the guest's only session, at whatever charger it runs. A guest who has gone elsewhere isn't called back.
  const showSession = useEffectEvent(() => {
    if (!isInView) return;
    triggerFeedback('impactHeavy');
    navigateIn('ActiveSessionStack', 'ActiveSession', {
      evseId: session?.evseId,
      locationId: session?.locationId ?? undefined,
    });
  });
  useEffect(() => {
    if (isToBeSeen) showSession();
  }, [isToBeSeen]);

  return (
    <>
      {session?.status === SessionStatusEnum.Failed && <Alert type="danger" title={t(whyStartFailed(session))} />}
      {sessionStartError?.errorMessage ? <Alert type="warning" title={sessionStartError.errorMessage} /> : null}
      {sessionStartError?.shouldShowUnpaidSessionButton && (
        <UnpaidSessionButton sessionId={sessionStartError.sessionId} />
      )}
      {(hasLoginFailed || (!hasProcessor && !areSettingsLoading)) && (
        <Alert type="warning" title={t('session:start.ad-hoc-charging-open-wizard-error')} />
      )}
      <PreAuthorizationAdHocMessage tariff={tariff} />
      {hasProcessor && <Alert type="info" title={t('session:start.ad-hoc-charging-explanation')} />}
      <EvseAlerts evse={evse} isOccupiedByUser={isHere || isOwnIdleCar} isReservedByUser={false} />
      {isUnderWay && !isPreparing && <Alert type="warning" title={t('session:start.concurrent-session-failure')} />}
      <NewPriceAlert price={newPrice} />
      <Button
        leftIcon="question"
        disabled={mayBeCharging || !hasProcessor || !(isEVSEAvailable(evse, undefined) || isOwnIdleCar)}
        isLoading={isLoading || isPreparing}
        loadingText={t('session:start.button-loading')}
        onPress={startAdHocSession}
      >
        {t('session:start.ad-hoc-charging')}
      </Button>
    </>
  );
};
