import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert } from '@/design_system';

/** Tells users whose session has just ended why they see the sign-in. */
export const UnAuthAlert = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  return (
    <View style={style}>
      <Alert
        type="danger"
        title={t('common:access-deny-error.title')}
        message={t('common:access-deny-error.message')}
        dismissable
      />
    </View>
  );
};
