import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/design_system';
import { KeyboardAvoidingViewComponent } from '@/shared/keyboard_avoiding/KeyboardAvoidingViewComponent';
import { OnboardingScreenContainer } from '@/shared/onboarding/OnboardingScreenContainer';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

interface Props {
  /** Stands in the middle. */
  children: ReactNode;
  top?: ReactNode;
  bottom?: ReactNode;
  onFocus?: () => void;
}

/** As wide as a button on a tablet. */
const WIDTH = 420;

/** A step of the way in, on the brand's picture. It scrolls only where it has to: beside a keyboard, with large texts. */
export const SignInPage = ({ children, top, bottom, onFocus }: Props) => {
  const { theme } = useTheme();
  return (
    <OnboardingScreenContainer>
      <KeyboardAvoidingViewComponent style={{ flex: 1 }}>
        <ScreenContainerScrollView onFocus={onFocus} style={{ gap: theme.spacingM }}>
          {top}
          <View
            style={{
              flexGrow: 1,
              justifyContent: 'center',
              alignSelf: 'center',
              width: '100%',
              maxWidth: WIDTH,
              gap: theme.spacingS,
            }}
          >
            {children}
          </View>
          {bottom}
        </ScreenContainerScrollView>
      </KeyboardAvoidingViewComponent>
    </OnboardingScreenContainer>
  );
};
