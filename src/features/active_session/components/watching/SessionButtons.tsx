import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert, useTheme } from '@/design_system';

import type { SteadySession } from '../../data/ongoing/SteadySession';
import { useCurrentSchedule } from '../../data/ongoing/useSessionAt';
import { canBeStoppedInApp } from '../../data/rules/sessionRules';
import type { ChargingSessionControl } from '../control/useChargingSession';
import { BoostChargingSessionButton } from './BoostChargingSessionButton';
import { EndChargingSessionButton } from './EndChargingSessionButton';

interface Props {
  session: SteadySession;
  control: ChargingSessionControl;
}

export const SessionButtons = ({ session, control }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const isEnding = control.isLoadingEndSession || control.hasSessionEndedSuccessfully;
  const isBusy = isEnding || control.isLoadingUpdateSession;
  const canStop = canBeStoppedInApp(session);
  return (
    <View style={{ marginTop: 'auto', gap: theme.spacingS }}>
      <EndChargingSessionButton isLoading={isEnding} disabled={isBusy || !canStop} onPress={control.handleEndSession} />
      {!canStop && <Alert title={t('session:running.remote-stop-disabled-message')} />}
      <BoostChargingSessionButton
        tariffId={control.evse?.tariffId}
        currentSmartChargingSchedule={useCurrentSchedule(session.id)}
        isLoading={control.isLoadingUpdateSession}
        disabled={isBusy}
        onPress={control.handleBoostSession}
      />
    </View>
  );
};
