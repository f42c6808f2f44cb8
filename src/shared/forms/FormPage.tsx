import type { ComponentProps } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { KeyboardAvoidingViewComponent } from '../keyboard_avoiding/KeyboardAvoidingViewComponent';
import { ScreenContainerScrollView } from '../screen_container/ScreenContainerScrollView';

/** The body of a screen with a form: it scrolls, and keeps clear of the keyboard. */
export const FormPage = ({ testID, ...container }: ComponentProps<typeof ScreenContainerScrollView>) => (
  <KeyboardAvoidingViewComponent style={{ flex: 1 }} testID={testID}>
    <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
      <ScreenContainerScrollView {...container} />
    </SafeAreaView>
  </KeyboardAvoidingViewComponent>
);
