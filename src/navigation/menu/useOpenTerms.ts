import { navigateTo } from '@/app/routes/navigateTo';
import { useGetTermsQuery } from '@/features/auth/data';

/** A single document opens at once; of several the user chooses. */
export const useOpenTerms = () => {
  const { currentData: terms = [] } = useGetTermsQuery();
  const [term, ...others] = terms;
  return () =>
    term && others.length === 0 ? navigateTo('TermsOfService', { term }) : navigateTo('ViewTermsOfServiceStack');
};
