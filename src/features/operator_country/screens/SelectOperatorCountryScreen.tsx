import { OnboardingScreenContainer } from '@/shared/onboarding/OnboardingScreenContainer';

import { SelectOperatorCountryContainer } from '../components/SelectOperatorCountryContainer';

const SelectOperatorCountryScreen = () => (
  <OnboardingScreenContainer>
    <SelectOperatorCountryContainer />
  </OnboardingScreenContainer>
);
export default SelectOperatorCountryScreen;
