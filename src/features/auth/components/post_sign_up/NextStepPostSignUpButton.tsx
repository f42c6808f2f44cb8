import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { Button } from '@/design_system';
import { selectShouldShowPostSignUpFlow } from '@/features/profile/data/userSetupSlice';
import { rtlDoubleChevronIcon } from '@/shared/chevron/rtlChevronIcons';

import { useNextStepPostSignUpFlow } from './useNextStepPostSignUpFlow';

const NextStepPostSignUpButtonTestID = Object.freeze({ Button: 'next-step-post-sign-up-button' } as const);

/** Passes a step after a sign-in over; elsewhere there is nothing to see. */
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
