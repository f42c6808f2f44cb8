import type { ComponentProps } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { TopBar, useTheme } from '@/design_system';

import { BackButton } from './BackButton';
import type { ScreenHeaderProps } from './ScreenHeaderProps';

interface Props extends ScreenHeaderProps {
  icon?: ComponentProps<typeof BackButton>['icon'];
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
  icon,
  onBackPress,
  headerTestId,
  titleTestId,
  buttonTestId,
}: Props) => {
  const { theme } = useTheme();
  return (
    <SafeAreaView edges={['left', 'right', 'top']} style={{ backgroundColor: theme.colorBase }} testID={headerTestId}>
      <TopBar
        title={options.title || route.name}
        headerTestID={titleTestId}
        leftElement={onBackPress && <BackButton icon={icon} testID={buttonTestId} onPress={onBackPress} />}
      />
    </SafeAreaView>
  );
};
