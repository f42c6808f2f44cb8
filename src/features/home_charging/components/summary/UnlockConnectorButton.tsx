import { useEffect } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { useOnForeground } from '@/app/state/useOnForeground';
import type { ChargerId } from '@/backend_client';
import { Alert, Button, Typography, useToast } from '@/design_system';

import { canUnlockConnector, UNLOCK_NOT_SUPPORTED_STATUS } from '../../data/homeChargerRules';
import { useUnlockConnectorMutation } from '../../data/PersonalChargingEndpoints';
import {
  selectIsWaitingForUnlockConnectorResult,
  selectUnlockConnectorStatus,
  setIsWaitingForUnlockConnectorResult,
  setUnlockConnectorStatus,
} from '../../data/personalChargingSlice';

/** Asks to unlock the cable. The backend only passes that on; the charger's answer comes as an event. */
export const UnlockConnectorButton = (connector: { chargePointId: ChargerId; evseId: string }) => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const dispatch = useAppDispatch();
  const unlockConnectorStatus = useAppSelector(selectUnlockConnectorStatus);
  const isWaitingForUnlockConnectorResult = useAppSelector(selectIsWaitingForUnlockConnectorResult);
  const [request, { isLoading }] = useUnlockConnectorMutation();
  useEffect(() => {
    const forget = () => {
      dispatch(setIsWaitingForUnlockConnectorResult(false));
      dispatch(setUnlockConnectorStatus());
    };
    // Forgets an old answer, which was about the cable of another summary.
    forget();
    return forget;
  }, [dispatch]);

  // While the app is in the background, the charger's answer may get lost. The user can then try again.
  useOnForeground(() => dispatch(setIsWaitingForUnlockConnectorResult(false)));

  const unlock = async () => {
    dispatch(setIsWaitingForUnlockConnectorResult(true));
    dispatch(setUnlockConnectorStatus());
    if (!(await request(connector)).error) return;
    dispatch(setIsWaitingForUnlockConnectorResult(false));
    showErrorToast(t('personal-charging:session-summary.unlock-connector-failed'));
  };
  return (
    <>
      <Button
        leftIcon="lock-open"
        isLoading={isLoading}
        disabled={!canUnlockConnector({ unlockConnectorStatus, isWaitingForUnlockConnectorResult })}
        onPress={unlock}
      >
        {t('personalAssets:unlock-connector.button-label')}
      </Button>
      {unlockConnectorStatus?.failReason === UNLOCK_NOT_SUPPORTED_STATUS && (
        <Alert type="warning" title={t('personalAssets:unlock-connector.error')} />
      )}
      <Typography type="bodySmall" textAlign="center">
        {t('personalAssets:unlock-connector.hint')}
      </Typography>
    </>
  );
};
