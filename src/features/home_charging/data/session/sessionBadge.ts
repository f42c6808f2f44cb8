import type { TextKey } from '@/app/localisation/TextKey';
import type { Translate } from '@/app/localisation/texts';
import {
  backendClock,
  type ChargingSession,
  type PersonalChargePointEvse,
  type SmartChargingScheduleEntry,
  type SmartChargingScheduleTypeEnum,
} from '@/backend_client';
import { getCurrentSmartChargingSchedule } from '@/features/active_session/data/rules/smartCharging';
import { parseDate } from '@/shared/formatting/parseDate';

interface BadgeFacts {
  evse: PersonalChargePointEvse;
  isKeepAwakeEnabled?: boolean;
  randomisedDelayEnabled?: boolean;
  isStopRequested: boolean;
}

const UNKNOWN = '-';

/** When the car is to charge: at the times that its driver has set, else by what is ahead in the session's schedule. */
const chargingTimes = (session: ChargingSession | null | undefined, now: number) => {
  const smart = session?.smartCharging;
  // In other modes, these times may be left over from before.
  const set = smart?.mode === 'schedule' ? smart : undefined;
  const offPeak = smart?.mode === 'agile-octopus' ? smart : undefined;
  const next = (type: SmartChargingScheduleTypeEnum) => {
    const isAhead = (entry: SmartChargingScheduleEntry) => entry.type === type && Date.parse(entry.timestamp) > now;
    return parseDate(session?.smartChargingSchedule?.find(isAhead)?.timestamp ?? '', 'HH:mm');
  };
  return {
    startTime: set?.start_time || next('charging') || UNKNOWN,
    endTime: set?.end_time || next('stop') || offPeak?.off_peak_end_time || UNKNOWN,
  };
};

const getSmartChargingAlertMessageData = (
  session: ChargingSession | null | undefined,
  now: number,
): { localeKey: TextKey; localeData?: Record<string, string> } => {
  const { mode, target_charge: target } = session?.smartCharging ?? {};
  const { startTime, endTime } = chargingTimes(session, now);
  if ((mode !== 'schedule' && mode !== 'agile-octopus') || startTime === UNKNOWN) {
    return { localeKey: 'personalAssets:info-alerts.optimised-dynamic_pricing' };
  }
  return target
    ? {
        localeKey: 'personalAssets:info-alerts.scheduled-target',
        localeData: { startTime, endTime, target: String(target.min_kwh || 0) },
      }
    : { localeKey: 'personalAssets:info-alerts.scheduled', localeData: { startTime } };
};

const explainDelay = ({ evse: { session }, isKeepAwakeEnabled }: BadgeFacts, t: Translate, now: number): string => {
  const delaySeconds = String(session?.randomisedDelay ?? 0);
  const smart = session?.smartCharging;
  const times = chargingTimes(session, now);
  if (!smart?.enabled || times.startTime === UNKNOWN)
    return t('personalAssets:info-alerts.delayed-start', { delaySeconds });
  const target = Number(smart.target_charge?.min_kwh ?? 0);
  const awake = isKeepAwakeEnabled ? 'keep-awake' : 'no-keep-awake';
  return t(`personalAssets:info-alerts.smart-charging.${awake}-${target ? 'and-target' : 'no-target'}`, {
    ...times,
    delaySeconds,
    targetChargeKwh: String(target),
  });
};

/** The state of a home session in a word, with the explanation that a press on it shows. */
export const sessionBadge = (facts: BadgeFacts, t: Translate, now = backendClock.now()) => {
  const { status, session } = facts.evse;
  if (facts.isStopRequested) return { label: 'finishing' } as const;
  if (status === 'suspended') return { label: status, explanation: t('personalAssets:info-alerts.suspended') };
  if (status !== 'charging') return { label: status };
  const inEffect = getCurrentSmartChargingSchedule(session?.smartChargingSchedule, now)?.type;
  if (inEffect === 'waiting' && facts.randomisedDelayEnabled) {
    return { label: 'delayed-start', explanation: explainDelay(facts, t, now) } as const;
  }
  if (inEffect !== 'waiting' && inEffect !== 'stop') {
    return { label: status, explanation: t('personalAssets:info-alerts.charging') };
  }
  const { localeKey, localeData } = getSmartChargingAlertMessageData(session, now);
  return { label: 'charging-scheduled', explanation: t(localeKey, localeData) } as const;
};
