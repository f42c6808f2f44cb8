import type { CountryCode } from '@/backend_client';

/** The operator's page for new accounts, which then knows who comes. */
export const externalSignUpAddress = (
  page: string,
  email: string,
  operatorCountry: CountryCode | undefined,
): string => {
  const address = new URL(page);
  address.searchParams.append('email', email);
  if (operatorCountry) address.searchParams.append('operatorCountry', operatorCountry);
  return address.href;
};
