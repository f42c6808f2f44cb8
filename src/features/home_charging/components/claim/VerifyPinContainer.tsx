import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { thisApp } from '@/app/backend/thisApp';
import { answerOf } from '@/app/cache/answerOf';
import { latinDigits } from '@/app/localisation/latinDigits';
import type { TextKey } from '@/app/localisation/TextKey';
import { useTranslation } from '@/app/localisation/useTranslation';
import { navigateTo } from '@/app/routes/navigateTo';
import { useLeave } from '@/app/routes/useLeave';
import { useAppDispatch } from '@/app/state/hooks';
import { Alert, Button, Input, Separator, Typography } from '@/design_system';
import { pinRule } from '@/features/charger_configuration/data/settings/pinRule';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { ConfirmModal } from '@/shared/confirm/ConfirmModal';
import { FormBody } from '@/shared/forms/FormBody';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import {
  useCreatePersonalChargePointsMutation,
  useGetPersonalChargePointsQuery,
} from '../../data/PersonalChargingEndpoints';
import { setFocusPersonalChargerId } from '../../data/personalChargingSlice';

interface Props {
  /** The charger's id, as the scanner gives it. */
  assetId: string;
  assetName: string;
}

/** Makes a charger the user's own, by the PIN that came with it. */
export const VerifyPinContainer = ({ assetId, assetName }: Props) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const leave = useLeave();
  const chargers = useGetPersonalChargePointsQuery();
  const [claim, { isLoading, isSuccess }] = useCreatePersonalChargePointsMutation();
  const rule = pinRule(Boolean(useSettings().features?.personalCharging?.isLongPinEnabled));
  const [pin, setPin] = useState('');
  const [isAsking, setAsking] = useState(false);
  const [failure, setFailure] = useState<TextKey>();
  const id = Number(assetId);
  // After an accepted claim the button stays busy until the new list of chargers closes the screen.
  const isBusy = isLoading || chargers.isLoading || (isSuccess && chargers.isFetching);

  // If the list can't be read after a claim, the screen closes too: the tab shows the error, and a way to retry.
  const isDone = chargers.currentData?.some((charger) => charger.id === id) || (isSuccess && chargers.isError);
  const showCharger = useEffectEvent(() => {
    leave();
    navigateTo('PersonalCharging');
    dispatch(setFocusPersonalChargerId(id));
  });
  // A user who has gone elsewhere meanwhile isn't called back.
  const isInView = useIsFocused();
  useEffect(() => {
    if (isDone && isInView) showCharger();
  }, [isDone, isInView]);

  const submit = async (confirm: boolean) => {
    setFailure(undefined);
    const { error } = await claim({ id: assetId, pin, confirm });
    const { status = 500 } = answerOf(error);
    if (!error) dispatch(setFocusPersonalChargerId(id));
    else if (status === 422) setAsking(true);
    else setFailure(status < 500 ? 'personalAssets:verifyPin.wrong-code' : 'common:generic-error.message');
  };
  const isValid = rule.isValidSync(pin);
  const alert = failure && <Alert type="danger" title={t(failure)} />;

  return (
    <>
      <ScreenContainerScrollView>
        <FormBody>
          <Typography>
            {t('personalAssets:verifyPin.instructions-pin', { nameOfAsset: assetName, appName: thisApp.name })}
          </Typography>
          <Separator />
          <Input
            label={t('personalAssets:enter-pin-button')}
            secureTextEntry
            autoComplete="off"
            value={pin}
            editable={!isBusy}
            onChangeText={(typed) => setPin(latinDigits(typed))}
            onSubmitEditing={() => isValid && !isBusy && void submit(false)}
          />
          <Button disabled={!isValid} isLoading={isBusy || isAsking} onPress={() => submit(false)}>
            {t('enterCode:button')}
          </Button>
          {!isAsking && alert}
        </FormBody>
      </ScreenContainerScrollView>
      <ConfirmModal
        isVisible={isAsking && !isDone}
        title={t('personalAssets:confirm-popover.title')}
        text={t('personalAssets:confirm-popover.content')}
        confirmLabel={t('personalAssets:confirm-popover.confirm-button')}
        cancelLabel={t('personalAssets:confirm-popover.cancel-button')}
        isLoading={isBusy}
        isCancelDisabled={isBusy}
        onConfirm={() => submit(true)}
        onClose={leave}
      >
        {alert}
      </ConfirmModal>
    </>
  );
};
