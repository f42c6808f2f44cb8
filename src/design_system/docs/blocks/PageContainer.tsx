import { ScrollView, View } from 'react-native';
import { SafeAreaView, type SafeAreaViewProps } from 'react-native-safe-area-context';

import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { ButtonIcon } from '../../components/button_icon/ButtonIcon';
import { SCREEN_COLUMN } from '../../theme/screenColumn';
import { useTheme } from '../../theme/useTheme';

interface Props extends SafeAreaViewProps {
  /** Shows the back button. */
  onBack?: () => void;
}

export const PageContainer = ({ onBack, children, ...safeArea }: Props) => {
  const { theme } = useTheme();
  return (
    <SafeAreaView style={{ flex: 1, padding: 20, backgroundColor: theme.colorBase }} {...safeArea}>
      {onBack && (
        <ButtonIcon
          icon={isRTLEnabled() ? 'arrow-right' : 'arrow-left'}
          accessibilityLabel="Back"
          onPress={onBack}
          style={{ marginStart: theme.spacingS, marginVertical: theme.spacingXS }}
        />
      )}
      <ScrollView tabIndex={0} keyboardShouldPersistTaps="handled">
        <View style={[SCREEN_COLUMN, { flexGrow: 1, padding: 20 }]}>{children}</View>
      </ScrollView>
    </SafeAreaView>
  );
};
