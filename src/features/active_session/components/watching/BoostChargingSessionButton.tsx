import { memo } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import {
  PriceTypeEnum,
  type SmartChargingScheduleEntry,
  SmartChargingScheduleTypeEnum,
  type TariffId,
} from '@/backend_client';
import { Button } from '@/design_system';
import type { ButtonProps } from '@/design_system/components/button/Button';
import { useTariffInfo } from '@/features/tariffs/data/record/useTariffInfo';

interface Props extends Pick<ButtonProps, 'isLoading' | 'disabled' | 'onPress'> {
  tariffId: TariffId | null | undefined;
  currentSmartChargingSchedule: SmartChargingScheduleEntry | undefined;
}

const { BoostStart, Charging } = SmartChargingScheduleTypeEnum;

/** The boost of a session with a schedule of cheap hours. It can be pressed while the session waits for them. */
export const BoostChargingSessionButton = memo(function BoostChargingSessionButton({
  tariffId,
  currentSmartChargingSchedule,
  disabled,
  ...button
}: Props) {
  const { t } = useTranslation();
  const { tariff } = useTariffInfo(tariffId);
  const step = currentSmartChargingSchedule?.type;
  if (!step || step === BoostStart || tariff?.priceType !== PriceTypeEnum.Optimised) return null;
  return (
    <Button
      leftIcon="car-bolt"
      loadingText={t('session:running.button-waiting')}
      disabled={disabled || step === Charging}
      {...button}
    >
      {t('session:running.button-boost-charge')}
    </Button>
  );
});
