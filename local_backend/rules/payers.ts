import type { PaymentMethod, PaymentSettings, Tariff } from '@/backend_client';
import type { User } from '../world/User';
import { gathersFees } from './gathersFees';

/** Above all ids of saved methods. */
const FIRST_PLAN_METHOD = 700_000;

export const isOwn = ({ methodType }: PaymentMethod): boolean =>
  methodType !== 'corporate' && methodType !== 'subscription';

/** What pays in the user's absence for all but charging, which alone is a company's business. */
export const ownPayer = ({ paymentMethods }: User): PaymentMethod | undefined => {
  const own = paymentMethods.filter((method) => isOwn(method) && !method.hasExpired);
  return own.find((method) => method.default) ?? own[0];
};

/** All that can pay for charging: with a plan that gathers public sessions, that too. */
export const methodsOf = ({ paymentMethods, subscription }: User): PaymentMethod[] => {
  if (!subscription || !gathersFees(subscription, 'public')) return paymentMethods;
  const { id, name } = subscription.plan;
  const plan: PaymentMethod = {
    id: FIRST_PLAN_METHOD + id,
    name,
    methodType: 'subscription',
    cardNetwork: 'unknown',
    default: false,
    hasExpired: false,
  };
  return [...paymentMethods, plan];
};

/** The operator lets no saved method of the user's own pay for charging. */
export const isBalanceAlone = ({ strategy, doNotAllowPaymentMethod }: PaymentSettings): boolean =>
  strategy === 'minimum_balance' && Boolean(doNotAllowPaymentMethod);

/** A guest has no balance. */
export const mayGuestsStart = ({ isAdHoc, priceType }: Tariff, payments: PaymentSettings): boolean =>
  isAdHoc && (priceType === 'free' || !isBalanceAlone(payments));

/** Whether one of the user's methods may pay for charging. */
export const mayPay = (method: PaymentMethod, payments: PaymentSettings): boolean =>
  !(isOwn(method) && isBalanceAlone(payments));
