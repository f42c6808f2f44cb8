/*
 * Builds the five monthly subscription plans of one country. Both countries get the same names,
 * prices and allowances; only the ids, the currency and the country code depend on the arguments.
 * Each call makes new objects.
 */
import type { CountryCode, SubscriptionPlan } from '@/backend_client';

/** The ids of one country's plans begin where those of the other end. */
export const plans = (operatorCountry: CountryCode, currencyId: number): SubscriptionPlan[] => {
  // Currency 1 gives the ids 11 to 15 and currency 2 gives 21 to 25. An eleventh plan would get 21
  // in the first country and collide with the second.
  const firstId = currencyId * 10;
  // `as const` keeps the literal type `monthly`, which would otherwise widen to `string`.
  const common = { currencyId, operatorCountry, renewalCycle: 'monthly' as const };
  return [
    {
      ...common,
      id: firstId + 1,
      name: 'City',
      description: 'For drivers who charge in town once a week.',
      type: 'pre-paid',
      price: 9.9,
      allowanceType: 'separate',
      allowances: { ac: 30, dc: 0 },
    },
    {
      ...common,
      id: firstId + 2,
      name: 'Commuter',
      description: 'Enough for the way to work and back.',
      type: 'pre-paid',
      price: 34.9,
      allowanceType: 'combined',
      allowances: { ac: 100 },
    },
    {
      ...common,
      id: firstId + 3,
      name: 'Home and Away',
      description: 'Pay once a month for everything you charged, at home and on the road.',
      type: 'post-paid',
      price: 4.9,
      feePerEachPersonalChargePoint: 2.5,
      postPaidSessionsAccumulation: 'personal_commercial',
      allowanceType: 'none',
      usageThreshold: 150,
    },
    {
      ...common,
      id: firstId + 4,
      name: 'Basic',
      description: 'Free of charge: our usual prices and one bill a month.',
      type: 'post-paid',
      price: 0,
      postPaidSessionsAccumulation: 'none',
      allowanceType: 'none',
    },
    {
      ...common,
      id: firstId + 5,
      name: 'Company Car',
      description: 'Charging at home goes on your card, or on our invoice.',
      type: 'post-paid',
      price: 7.5,
      postPaidSessionsAccumulation: 'personal',
      allowanceType: 'none',
      isPostPaidExternalBillingEnabled: true,
    },
  ];
};
