import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { Button } from '@/design_system';
import { selectShouldShowPostSignUpFlow } from '@/features/profile/data/userSetupSlice';
import { rtlDoubleChevronIcon } from '@/shared/chevron/rtlChevronIcons';

import { useNextStepPostSignUpFlow } from './useNextStepPostSignUpFlow';

const NextStepPostSignUpButtonTestID = Object.freeze({ Button: 'next-step-post-sign-up-button' } as const);

/** Skips a step that follows a sign-in. Outside those steps it renders nothing. */
export const NextStepPostSignUpButton = () => {
  const { t } = useTranslation();
  const { nextStepPostSignUpFlow } = useNextStepPostSignUpFlow();
  if (!useAppSelector(selectShouldShowPostSignUpFlow)) return null;
  return (
    <Button
      type="secondary"
      rightIcon={rtlDoubleChevronIcon}
      onPress={nextStepPostSignUpFlow}
      testID={NextStepPostSignUpButtonTestID.Button}
    >
      {t('register:skip-button')}
    </Button>
  );
};
