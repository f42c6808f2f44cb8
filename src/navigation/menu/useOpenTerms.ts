import { navigateTo } from '@/app/routes/navigateTo';
import { useGetTermsQuery } from '@/features/auth/data/terms/TermsEndpoints';

/** Opens the operator's only document at once, or the list to choose from. Undefined where the operator has none. */
export const useOpenTerms = (): (() => void) | undefined => {
  const { currentData: terms } = useGetTermsQuery();
  if (terms?.length === 0) return undefined;
  const [term, ...others] = terms ?? [];
  return () =>
    term && others.length === 0 ? navigateTo('TermsOfService', { term }) : navigateTo('ViewTermsOfServiceStack');
};
