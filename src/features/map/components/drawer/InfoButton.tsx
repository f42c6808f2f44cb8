/*
 * Renders a text button with an info icon and a translated label; what a press explains is up to
 * the caller.
 */
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Button } from '@/design_system';

export const InfoButton = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <View>
      <Button type="text" size="M" leftIcon="info" onPress={onPress}>
        {t('location:button-info')}
      </Button>
    </View>
  );
};
