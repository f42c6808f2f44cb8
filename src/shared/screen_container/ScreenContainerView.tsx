import { View, type ViewProps } from 'react-native';

import { SCREEN_COLUMN, useTheme } from '@/design_system';

import { LoadingOverlay } from '../loading_overlay/LoadingOverlay';
import { defaultLayoutPaddings } from './defaultLayoutPaddings';
import { type ContainerProps, useContainerContent } from './useContainerContent';

type Props = ContainerProps & Omit<ViewProps, keyof ContainerProps>;

/** The body of a screen that doesn't scroll, with its loading, failure and loss of the network. */
export const ScreenContainerView = ({ style, ...props }: Props) => {
  const { theme } = useTheme();
  const { content, view } = useContainerContent(props);
  if (!content) return <LoadingOverlay />;

  return (
    <View {...view} style={[{ flex: 1 }, SCREEN_COLUMN, defaultLayoutPaddings(theme), style]}>
      {content.body}
      {content.warning}
    </View>
  );
};
