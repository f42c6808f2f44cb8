import type { ComponentProps } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import { ButtonIcon, TopBar, useTheme } from '@/design_system';
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import type { ScreenHeaderProps } from './ScreenHeaderProps';

interface Props extends ScreenHeaderProps {
  icon?: ComponentProps<typeof ButtonIcon>['icon'];
  /** Without it there is no button. */
  onBackPress?: () => void;
  headerTestId?: string;
  titleTestId?: string;
  buttonTestId?: string;
}

/** The usual header: a title, and a way back. */
export const HeaderTitleBack = ({
  options,
  route,
  icon = isRTLEnabled() ? 'arrow-right' : 'arrow-left',
  onBackPress,
  headerTestId,
  titleTestId,
  buttonTestId,
}: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <SafeAreaView edges={['left', 'right', 'top']} style={{ backgroundColor: theme.colorBase }} testID={headerTestId}>
      <TopBar
        title={options.title || route.name}
        headerTestID={titleTestId}
        leftElement={
          onBackPress && (
            <ButtonIcon
              icon={icon}
              accessibilityLabel={t(icon === 'x' ? 'common:close' : 'message:back')}
              testID={buttonTestId}
              onPress={() => onBackPress()}
            />
          )
        }
      />
    </SafeAreaView>
  );
};
