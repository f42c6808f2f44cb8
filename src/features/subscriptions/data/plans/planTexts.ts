import { textOr, type Translate } from '@/app/localisation/texts';
import type { SubscriptionBillingHistoryEntry, SubscriptionPlan } from '@/backend_client';

import type { PlanPayment } from './planPayment';

type WriteAmount = (amount: number) => string;

/** "9.90 € / month" */
export const pricePerCycle = (t: Translate, write: WriteAmount, plan: SubscriptionPlan): string =>
  write(plan.price ?? 0) +
  (plan.renewalCycle ? ` / ${textOr(`subscriptionPlans:renewal_${plan.renewalCycle}`, plan.renewalCycle, t)}` : '');

const FEES_ALONE = {
  personal_commercial: 'home_and_public_charging_fees',
  personal: 'home_charging_fees',
  none: 'fees_label',
} as const;

/** What a plan costs, in one line. */
export const renderSubscriptionPrice = (t: Translate, write: WriteAmount, plan: SubscriptionPlan): string => {
  if (plan.type === 'pre-paid') return pricePerCycle(t, write, plan);
  if ((plan.price ?? 0) <= 0)
    return t(`subscriptionPlans:${FEES_ALONE[plan.postPaidSessionsAccumulation ?? 'none'] ?? FEES_ALONE.none}`);
  const fees = plan.feePerEachPersonalChargePoint ? 'home_charger_and_fees' : 'plus_charging_fees';
  return pricePerCycle(t, write, plan) + t(`subscriptionPlans:${fees}`);
};

export const getPaymentMethodTitle = (t: Translate, { isExternal, method }: PlanPayment, biller: string): string =>
  isExternal ? biller : method?.name || t('subscriptionPlans:payment-method');

const allowanceRows = (
  t: Translate,
  { allowanceType, allowances }: SubscriptionPlan,
  formatNumber: (value: number) => string,
) => {
  const title = t('subscriptionPlans:allowance_title');
  const row = (header: string, value?: number) =>
    value ? [{ header, text: t('units:kwh', { value: formatNumber(value) }) }] : [];
  if (allowanceType === 'combined') return row(title, allowances?.ac);
  if (allowanceType !== 'separate') return [];
  return [...row(`${title} AC`, allowances?.ac), ...row(`${title} DC`, allowances?.dc)];
};

/** The own plan's allowance is shown with its usage, not here. */
export const pricingRows = (
  t: Translate,
  write: WriteAmount,
  plan: SubscriptionPlan,
  isOwn: boolean,
  formatNumber: (value: number) => string,
) => {
  const allowances = isOwn ? [] : allowanceRows(t, plan, formatNumber);
  if (plan.type !== 'post-paid') return allowances;
  const sessions = FEES_ALONE[plan.postPaidSessionsAccumulation === 'personal' ? 'personal' : 'personal_commercial'];
  return [
    { header: t('subscriptionPlans:base_fee_label'), text: write(plan.price ?? 0) },
    { header: t('subscriptionPlans:fee_per_charge_point'), text: write(plan.feePerEachPersonalChargePoint ?? 0) },
    ...allowances,
    {
      header: t('subscriptionPlans:renewal_cycle_title'),
      text: textOr(`subscriptionPlans:renewal_cycle_${plan.renewalCycle}`, plan.renewalCycle ?? '', t),
    },
    { header: `+ ${t(`subscriptionPlans:${sessions}`)}`, text: '' },
  ];
};

/** How a bill splits; empty when it names no part. */
export const feeLine = (t: Translate, write: WriteAmount, bill: SubscriptionBillingHistoryEntry): string =>
  [
    { amount: bill.baseFeeAmount ?? 0, name: t('subscriptionPlans:base_fee_plus') },
    { amount: bill.chargingFeeAmount ?? 0, name: t('subscriptionPlans:charging_fees_substring') },
  ]
    .filter(({ amount }) => amount > 0)
    .map(({ amount, name }) => `${write(amount)} ${name}`)
    .join(' + ');
