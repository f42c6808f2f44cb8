import { SafeAreaView } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import { ButtonIcon, TopBar, useTheme } from '@/design_system';
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

interface Props {
  /** Shows a cross, not an arrow. */
  closes?: boolean;
  onPress: () => void;
}

/** Above a web page, which brings its own title: only the way out. */
export const PageHeader = ({ closes = false, onPress }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const arrow = isRTLEnabled() ? 'arrow-right' : 'arrow-left';
  return (
    <SafeAreaView edges={['left', 'right', 'top']} style={{ backgroundColor: theme.colorBase }}>
      <TopBar
        leftElement={
          <ButtonIcon
            icon={closes ? 'x' : arrow}
            accessibilityLabel={t(closes ? 'common:close' : 'message:back')}
            onPress={onPress}
          />
        }
      />
    </SafeAreaView>
  );
};
