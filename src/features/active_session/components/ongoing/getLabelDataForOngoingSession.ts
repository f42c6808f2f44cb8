import type { Translate } from '@/app/localisation/texts';
import { type ChargingSession, SessionStatusEnum } from '@/backend_client';
import type { ThemeColor, ThemeColors } from '@/design_system/types/Theme';
import { getIsSessionCurrentlyInIdlePeriod } from '@/features/locations/data/evseRules';

import { isSessionOver } from '../../data/ongoing/sessionStage';

/** The coloured word for a listed session's state. */
export const getLabelDataForOngoingSession = (session: ChargingSession, theme: ThemeColors, t: Translate) => {
  const label = (text: string, background: ThemeColor, color: ThemeColor) => ({
    text,
    backgroundColor: theme[background],
    color: theme[color],
  });
  const { status, carBatteryPercent } = session;
  if (getIsSessionCurrentlyInIdlePeriod(session))
    return label(t('session:summary.state-periods.idle'), 'colorDanger30', 'colorDanger');
  if (status === SessionStatusEnum.Unknown)
    return label(t('session:summary.state-periods.unknown'), 'colorTextMuted', 'colorTextNormal');
  if (status === SessionStatusEnum.Starting)
    return label(t('session:summary.state-periods.starting'), 'colorInfo30', 'colorInfo');
  if (status === SessionStatusEnum.WaitingForStart)
    return label(t('session:summary.state-periods.waiting-for-start'), 'colorInfo30', 'colorInfo');
  if (isSessionOver(session) && status !== SessionStatusEnum.Finished && !session.energy)
    return label(t('personalAssets:connector-statuses.failed'), 'colorDanger30', 'colorDanger');
  if (isSessionOver(session))
    return label(t('session:summary.state-periods.finished'), 'colorSuccess30', 'colorSuccess');
  const charge = carBatteryPercent ? ` ${Math.floor(carBatteryPercent)}%` : '';
  return label(t('session:running.charging') + charge, 'colorWarning30', 'colorWarning');
};
