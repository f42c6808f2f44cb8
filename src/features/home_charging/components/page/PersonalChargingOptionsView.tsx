import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { PersonalEVSEStatusEnum } from '@/backend_client';
import { type ChargerId } from '@/backend_client';
import { Button, Typography, useTheme } from '@/design_system';

import { getPersonalStatusViewLocale } from '../../data/page/statusTile';
import { useReboot } from '../useReboot';

interface Props {
  chargePointId: ChargerId;
  status: PersonalEVSEStatusEnum | undefined;
  isConnecting: boolean;
  isOwner: boolean;
}

/** Tells why the charger can't be used, and offers its owner a reboot where that may help. */
export const PersonalChargingOptionsView = ({ chargePointId, status, isConnecting, isOwner }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { reboot, isRebooting } = useReboot(chargePointId);
  const comingBack = getPersonalStatusViewLocale(status, isRebooting, isConnecting);
  const mayHelp = status === 'fault' || status === 'unavailable';
  const hasWords = mayHelp || status === 'no_connection' || status === 'finishing';
  const text = comingBack ?? (hasWords ? (`personalAssets:personal-charger-options.${status}` as const) : undefined);
  return (
    <View style={{ gap: theme.spacingXS, marginBottom: theme.spacingXS }}>
      {text && <Typography textAlign="center">{t(text)}</Typography>}
      <Button hidden={Boolean(comingBack) || !mayHelp || !isOwner} onPress={() => void reboot()}>
        {t('personalAssets:configuration.reboot-button')}
      </Button>
    </View>
  );
};
