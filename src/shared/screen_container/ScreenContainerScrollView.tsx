import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { SCREEN_COLUMN, useTheme } from '@/design_system';

import { LoadingOverlay } from '../loading_overlay/LoadingOverlay';
import { defaultLayoutPaddings } from './defaultLayoutPaddings';
import { ScreenContainerTestIds } from './testIds';
import { type ContainerProps, useContainerContent } from './useContainerContent';

/** `style` is the scrolled content's. */
interface Props extends ContainerProps, Omit<ScrollViewProps, keyof ContainerProps> {
  ref?: Ref<ScrollView>;
}

/** The body of a screen that scrolls, with its loading, failure and loss of the network. */
export const ScreenContainerScrollView = ({ style, ...props }: Props) => {
  const { theme } = useTheme();
  const { content, view } = useContainerContent(props);
  if (!content) return <LoadingOverlay />;
  return (
    <ScrollView
      testID={ScreenContainerTestIds.ScrollView}
      contentContainerStyle={[{ flexGrow: 1 }, SCREEN_COLUMN, defaultLayoutPaddings(theme), style]}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      {...view}
    >
      {content.body}
      {content.warning}
    </ScrollView>
  );
};
