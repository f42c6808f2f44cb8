/*
 * Says with an icon, an optional percentage and a few words what the charger is doing. One choice,
 * made from the session's status and the car's suspension, gives text, colour and icon together,
 * so they can't disagree.
 */
import { View } from 'react-native';

import type { TextKey } from '@/app/localisation/TextKey';
import { useTranslation } from '@/app/localisation/useTranslation';
import { SessionStatusEnum } from '@/backend_client';
import { Icon, legibleOn, Typography, useTheme } from '@/design_system';
import type { GlyphName } from '@/design_system/glyphs/glyphs';
import type { ThemeColor } from '@/design_system/types/Theme';
import { ChargingTestIds } from '@/features/locations/components/testIds';

interface Props {
  chargePercentage?: number;
  sessionStatus?: SessionStatusEnum;
  isSuspendedEV: boolean;
}

/**
 * The order decides when several cases hold: a session that is still starting reads as starting
 * even if the car has suspended it. Whatever is left, an undefined status included, reads as
 * charging.
 */
const getVisualData = (
  status: SessionStatusEnum | undefined,
  isSuspendedEV: boolean,
): { locale: TextKey; color: ThemeColor; icon: GlyphName } => {
  if (status === SessionStatusEnum.Unknown)
    return { locale: 'session:summary.state-periods.unknown', color: 'colorTextMuted', icon: 'plugs' };
  if (status === SessionStatusEnum.Starting || status === SessionStatusEnum.WaitingForStart)
    return { locale: 'session:running.starting', color: 'colorInfo', icon: 'plug' };
  if (isSuspendedEV) return { locale: 'session:running.suspended', color: 'colorDanger', icon: 'plugs' };
  return { locale: 'session:running.charging', color: 'colorSuccess', icon: 'plug-charging' };
};

export const ChargingTitle = ({ chargePercentage, sessionStatus, isSuspendedEV }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { locale, color, icon } = getVisualData(sessionStatus, isSuspendedEV);
  // Icon and words share this shade; the percentage keeps the text's usual colour.
  const shade = legibleOn(theme.colorBase, theme[color]);
  // The percentage is tested against undefined, so that 0 is shown too.
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: theme.spacingXS }}>
      <Icon icon={icon} size="M" iconColor={shade} />
      {chargePercentage !== undefined && <Typography bold>{`${chargePercentage}%`}</Typography>}
      <Typography aria-live="polite" testID={ChargingTestIds.ChargingStatus} style={{ flexShrink: 1, color: shade }}>
        {t(locale)}
      </Typography>
    </View>
  );
};
