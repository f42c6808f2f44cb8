/*
 * Builds the title and description for a session under optimised off-peak charging. Two guards
 * come first, as both the session's mode and the tariff's type must fit. Then the EVSE's status
 * and the current schedule entry decide which of three descriptions is used.
 */
import type { Translate } from '@/app/localisation/texts';
import {
  type ChargingSession,
  EVSEStatusEnum,
  PriceTypeEnum,
  SmartChargingModeEnum,
  type SmartChargingScheduleEntry,
  SmartChargingScheduleTypeEnum,
  type Tariff,
} from '@/backend_client';
import { parseDate } from '@/shared/formatting/parseDate';
import { parseTime } from '@/shared/formatting/parseTime';

export interface OffPeakFacts extends Pick<ChargingSession, 'evseStatus' | 'smartCharging' | 'smartChargingSchedule'> {
  currentSmartChargingSchedule: SmartChargingScheduleEntry | undefined;
}

/** The notice of what is planned for a session that charges in the cheap hours; `undefined` for others. */
export const offPeakNotice = (
  { evseStatus, smartCharging, smartChargingSchedule: schedule, currentSmartChargingSchedule: current }: OffPeakFacts,
  tariff: Tariff | undefined,
  t: Translate,
): { title: string; description: string } | undefined => {
  if (smartCharging?.mode !== SmartChargingModeEnum.OptimisedOffPeakDynamicPricing) return undefined;
  if (tariff?.priceType !== PriceTypeEnum.Optimised) return undefined;
  const { optimisedLabel, optimisedTariffStart } = tariff;
  // Both must hold: a waiting entry while the EVSE has another status gets the 'charging' text.
  const isWaiting = evseStatus === EVSEStatusEnum.Charging && current?.type === SmartChargingScheduleTypeEnum.Waiting;
  // Compares by identity, so the current entry must be the very object from the schedule; an equal
  // copy would count as a later wait. Waiting in entry 0 gives 'charge-wait-charge', in entry 2
  // 'charge-wait-after-initial-charge'.
  const wait = current === schedule?.[0] ? 'charge-wait-charge' : 'charge-wait-after-initial-charge';
  return {
    title: optimisedLabel
      ? t('session:running.optimised-off-peak.title', { optimisedLabel })
      : t('session:running.optimised-off-peak.title-default'),
    description: t(`session:running.optimised-off-peak.${isWaiting ? wait : 'charging'}`, {
      targetChargeKwh: smartCharging.target_charge?.min_kwh ?? '',
      byTime: parseDate(schedule?.at(-1)?.timestamp ?? '', 'HH:mm'),
      nightTariffStartTime: parseTime(optimisedTariffStart ?? '', 'HH:mm'),
    }),
  };
};
