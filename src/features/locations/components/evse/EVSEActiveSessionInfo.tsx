import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { EvseDetails } from '@/backend_client';
import { Icon, Typography, useTheme } from '@/design_system';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { getBatteryIcon } from '@/shared/battery_icon/getBatteryIcon';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

import { useChargingDuration } from '../useChargingDuration';

const EvseActiveSessionInfoTestID = { SoC: 'SoC', Duration: 'Duration' } as const;

const SessionDuration = ({ startTime }: { startTime: EvseDetails['startedAt'] }) => {
  const { t } = useTranslation();
  const { formatSeconds } = useNumberFormatters();
  const seconds = useChargingDuration(true, startTime);
  return (
    <Typography type="controlSmall" testID={EvseActiveSessionInfoTestID.Duration}>
      {t('location:session-started-label', { duration: formatSeconds(seconds ?? 0) })}
    </Typography>
  );
};

/** How full the car at an EVSE is, and for how long it has been there. */
export const EVSEActiveSessionInfo = ({ evse: { startedAt, socPercent } }: { evse: EvseDetails }) => {
  const { theme } = useTheme();
  const isOffered = useSettings().features?.pins?.showSocOnEVSE;
  if (!isOffered || (!startedAt && !socPercent)) return null;
  const percent = Number(socPercent);
  const row = { flexDirection: 'row', alignItems: 'center', gap: theme.spacingXS } as const;
  return (
    <View style={[row, { padding: theme.spacingXS, gap: theme.spacingS, backgroundColor: theme.color1 }]}>
      {percent > 0 && (
        <View style={row} testID={EvseActiveSessionInfoTestID.SoC}>
          <Icon icon={getBatteryIcon(percent)} size="M" />
          <Typography type="controlSmall">{`${percent}%`}</Typography>
        </View>
      )}
      <SessionDuration startTime={startedAt} />
    </View>
  );
};
