import { OnboardingScreenContainer } from '@/shared/onboarding/OnboardingScreenContainer';

import { SelectOperatorCountryContainer } from '../components/SelectOperatorCountryContainer';

export const SelectOperatorCountryScreen = () => (
  <OnboardingScreenContainer>
    <SelectOperatorCountryContainer />
  </OnboardingScreenContainer>
);
