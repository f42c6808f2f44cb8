/*
 * Chooses between a plain battery and a car by the brand's configuration, and brings the session's
 * battery reading into one form for both.
 */
import { chargingAnimation } from '@/app/brand/brandConfiguration';
import { ChargingAnimationType } from '@/app/brand/BrandRecord';
import { type ChargingSession, EVSEStatusEnum } from '@/backend_client';
import { Battery, useTheme } from '@/design_system';

import { ChargingCar } from './ChargingCar';

interface Props {
  activeSession: Pick<ChargingSession, 'carBatteryPercent' | 'evseStatus' | 'status'> | undefined;
  hasRunningSession: boolean;
  hasSessionEndedSuccessfully: boolean;
}

/** The brand's picture of a charge in progress. */
export const ChargingAnimation = ({ activeSession, hasRunningSession, hasSessionEndedSuccessfully }: Props) => {
  const { theme } = useTheme();
  const percent = activeSession?.carBatteryPercent;
  // Null, missing and negative readings become undefined, which the car's cells take as no
  // percentage, whereas 0 stays a reading. 99.9 becomes 99, so a car is not called full too early.
  const chargePercentage = typeof percent === 'number' && percent >= 0 ? Math.floor(percent) : undefined;
  if (chargingAnimation === ChargingAnimationType.Battery)
    return <Battery chargePercentage={chargePercentage} style={{ marginBottom: theme.spacingS }} />;

  // A charge suspended by the car counts as not running, so cells without a percentage stand
  // still.
  const isSuspendedEV = activeSession?.evseStatus === EVSEStatusEnum.SuspendedEV;
  return (
    <ChargingCar
      hasRunningSession={hasRunningSession && !isSuspendedEV}
      sessionStatus={activeSession?.status}
      {...{ chargePercentage, isSuspendedEV, hasSessionEndedSuccessfully }}
    />
  );
};
