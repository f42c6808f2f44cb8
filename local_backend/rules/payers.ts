import type { PaymentMethod, PaymentSettings, Tariff } from '@/backend_client';
import type { User } from '../world/User';
import { gathersFees } from './gathersFees';

/** Above the ids of all saved methods. */
const FIRST_PLAN_METHOD = 700_000;

export const isOwn = ({ methodType }: PaymentMethod): boolean =>
  methodType !== 'corporate' && methodType !== 'subscription';

/** The method that pays in the user's absence for all but charging: a company pays only for that. */
export const ownPayer = ({ paymentMethods }: User): PaymentMethod | undefined => {
  const own = paymentMethods.filter((method) => isOwn(method) && !method.hasExpired);
  return own.find((method) => method.default) ?? own[0];
};

/** All methods that can pay for charging, also a plan that gathers public sessions. */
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

/** Whether the operator lets only the balance pay for charging, and no saved method. */
export const isBalanceAlone = ({ strategy, doNotAllowPaymentMethod }: PaymentSettings): boolean =>
  strategy === 'minimum_balance' && Boolean(doNotAllowPaymentMethod);

/** Whether guests, who have no balance, may start here. */
export const mayGuestsStart = ({ isAdHoc, priceType }: Tariff, payments: PaymentSettings): boolean =>
  isAdHoc && (priceType === 'free' || !isBalanceAlone(payments));

/** Whether one of the user's methods may pay for charging. */
export const mayPay = (method: PaymentMethod, payments: PaymentSettings): boolean =>
  !(isOwn(method) && isBalanceAlone(payments));
