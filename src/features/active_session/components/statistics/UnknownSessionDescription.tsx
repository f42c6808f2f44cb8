import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Icon, Typography, useTheme } from '@/design_system';

const STEPS = [
  { icon: 'number-circle-one', text: 'session:running.unknown-stop-enabled-condition-1' },
  { icon: 'number-circle-two', text: 'session:running.unknown-stop-enabled-condition-2' },
] as const;

/** Stands in place of the figures while the charger reports none. */
export const UnknownSessionDescription = ({ isRemoteStopEnabled }: { isRemoteStopEnabled?: boolean }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View style={{ gap: theme.spacingXS, paddingVertical: theme.spacingXS }}>
      <Typography type="bodySmall" bold>
        {t(`session:running.unknown-stop-${isRemoteStopEnabled ? 'enabled' : 'disabled'}-title`)}
      </Typography>
      {isRemoteStopEnabled &&
        STEPS.map(({ icon, text }) => (
          <View key={icon} style={{ flexDirection: 'row', alignItems: 'center', gap: theme.spacingXS }}>
            <Icon icon={icon} size="M" />
            <Typography type="bodySmall" style={{ flexShrink: 1 }}>
              {t(text)}
            </Typography>
          </View>
        ))}
    </View>
  );
};
