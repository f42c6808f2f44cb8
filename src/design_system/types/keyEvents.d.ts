import type { NativeSyntheticEvent } from 'react-native';

/** Browsers and React Native send keys to every view; its published types don't say so yet. */
declare module 'react-native/Libraries/Components/View/ViewPropTypes' {
  interface ViewProps {
    onKeyDown?: (event: NativeSyntheticEvent<{ key: string }>) => void;
    onKeyDownCapture?: (event: NativeSyntheticEvent<{ key: string }>) => void;
  }
}
