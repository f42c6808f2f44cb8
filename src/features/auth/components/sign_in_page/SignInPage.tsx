import type { ReactNode } from 'react';

import { useTheme } from '@/design_system';
import { FormBody } from '@/shared/forms/FormBody';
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

/** A step of the sign-in, on the brand's picture. It scrolls only if it must: beside a keyboard, with large texts. */
export const SignInPage = ({ children, top, bottom, onFocus }: Props) => {
  const { theme } = useTheme();
  return (
    <OnboardingScreenContainer>
      <KeyboardAvoidingViewComponent style={{ flex: 1 }}>
        <ScreenContainerScrollView onFocus={onFocus} style={{ gap: theme.spacingM }}>
          {top}
          <FormBody style={{ flexGrow: 1, justifyContent: 'center' }}>{children}</FormBody>
          {bottom && <FormBody>{bottom}</FormBody>}
        </ScreenContainerScrollView>
      </KeyboardAvoidingViewComponent>
    </OnboardingScreenContainer>
  );
};
