import type { Amount, CountryCode, Currencies, Currency, CurrencyId, Profile } from '@/backend_client';
import { getCurrency } from '@/shared/formatting/getCurrency';

export interface WalletBalance {
  amount: Amount;
  currencyId: CurrencyId;
  operatorCountry?: CountryCode;
  currency: Currency;
}

/** The user's balance; `undefined` without a wallet, and until its currency is known. */
export const walletBalance = (
  profile: Pick<Profile, 'balances' | 'operatorCountry'> | undefined,
  currencies: Currencies | undefined,
): WalletBalance | undefined => {
  const balance = profile?.balances?.[0];
  const currency = balance && getCurrency(balance.currencyId, currencies);
  if (!currency) return undefined;
  return {
    amount: balance.amount ?? 0,
    currencyId: balance.currencyId,
    operatorCountry: profile.operatorCountry,
    currency,
  };
};
