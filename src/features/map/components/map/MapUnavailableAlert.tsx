import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert, useTheme } from '@/design_system';

/** Stands in for a map that can't be drawn; the menu, the favourites and the scanner still lead to a charger. */
export const MapUnavailableAlert = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View style={{ flex: 1, justifyContent: 'center', padding: theme.spacingS }}>
      <Alert
        type="warning"
        title={t('common:errorBoundary.navigationTitle')}
        message={t('common:errorBoundary.featureError')}
      />
    </View>
  );
};
