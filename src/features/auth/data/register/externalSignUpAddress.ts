import type { CountryCode } from '@/backend_client';

/** The address of the operator's sign-up page, with what the app already knows of the user. */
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
