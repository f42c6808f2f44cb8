import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { GenericErrorRestricted } from '../error_page/GenericErrorRestricted';

interface Props {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  showErrorComponent?: boolean;
  onErrorRetry?: () => void;
  onErrorNavigateHandler?: () => void;
  showBackButton?: boolean;
  errorCode?: number;
}

/** For what stands above all screens: an error page or the content, without need of a navigator. */
export const ScreenContainerViewRestricted = ({
  style,
  children,
  showErrorComponent = false,
  onErrorRetry,
  onErrorNavigateHandler,
  showBackButton = false,
  errorCode,
}: Props) =>
  showErrorComponent ? (
    <GenericErrorRestricted onRetry={onErrorRetry} {...{ onErrorNavigateHandler, showBackButton, errorCode }} />
  ) : (
    <View style={style}>{children}</View>
  );
