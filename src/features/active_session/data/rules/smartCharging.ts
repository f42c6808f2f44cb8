import {
  backendClock,
  type ChargingSession,
  type SmartChargingScheduleEntry,
  SmartChargingScheduleTypeEnum,
} from '@/backend_client';

/** The entry of the schedule that holds now. */
export const getCurrentSmartChargingSchedule = (
  schedule: readonly SmartChargingScheduleEntry[] | null | undefined,
  now = backendClock.now(),
): SmartChargingScheduleEntry | undefined => schedule?.filter(({ timestamp }) => Date.parse(timestamp) < now).at(-1);

/** What a boost sets: the session charges at once, whatever electricity costs. */
export const AT_ONCE = { enabled: false } as const;

/** Whether the session no longer waits for cheap hours. */
export const isBoosted = ({
  smartCharging,
  smartChargingSchedule,
}: Pick<ChargingSession, 'smartCharging' | 'smartChargingSchedule'>): boolean =>
  smartCharging?.enabled === false || smartChargingSchedule?.at(-1)?.type === SmartChargingScheduleTypeEnum.BoostStart;

export const isBoostPlanned = ({ smartChargingSchedule }: Pick<ChargingSession, 'smartChargingSchedule'>): boolean =>
  Boolean(smartChargingSchedule?.some(({ type }) => type === SmartChargingScheduleTypeEnum.BoostStart));
