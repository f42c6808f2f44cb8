import { useHeaderHeight } from '@react-navigation/elements';
import { use, useState } from 'react';
import { KeyboardAvoidingView, type KeyboardAvoidingViewProps, useWindowDimensions } from 'react-native';

import { InSheet } from './Sheet';

/** Keeps a screen's content above the open keyboard. */
export const KeyboardAvoidingViewComponent = (view: KeyboardAvoidingViewProps) => {
  const [ownHeight, setOwnHeight] = useState(0);
  const headerHeight = useHeaderHeight();
  const fromWindowsTop = useWindowDimensions().height - ownHeight;
  return (
    <KeyboardAvoidingView
      enabled
      behavior="padding"
      keyboardVerticalOffset={use(InSheet) && ownHeight > 0 ? fromWindowsTop : headerHeight}
      onLayout={({ nativeEvent }) => setOwnHeight(nativeEvent.layout.height)}
      {...view}
    />
  );
};
