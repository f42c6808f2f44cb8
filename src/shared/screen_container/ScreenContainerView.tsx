import { Keyboard, Pressable, View, type ViewProps } from 'react-native';

import { SCREEN_COLUMN, useTheme } from '@/design_system';

import { LoadingOverlay } from '../loading_overlay/LoadingOverlay';
import { defaultLayoutPaddings } from './defaultLayoutPaddings';
import { type ContainerProps, useContainerContent } from './useContainerContent';

interface Props extends ContainerProps, Omit<ViewProps, keyof ContainerProps> {
  /** A press beside the controls hides the keyboard. */
  dismissibleKeyboard?: boolean;
}

const hideKeyboard = () => {
  if (Keyboard.isVisible()) Keyboard.dismiss();
};

/** The body of a screen that doesn't scroll, with its loading, failure and loss of the network. */
export const ScreenContainerView = ({ dismissibleKeyboard, style, ...props }: Props) => {
  const { theme } = useTheme();
  const { content, view } = useContainerContent(props);
  if (!content) return <LoadingOverlay />;

  const container = (
    <View {...view} style={[{ flex: 1 }, SCREEN_COLUMN, defaultLayoutPaddings(theme), style]}>
      {content.body}
      {content.warning}
    </View>
  );
  if (!dismissibleKeyboard) return container;
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={hideKeyboard} style={{ flex: 1 }}>
      {container}
    </Pressable>
  );
};
