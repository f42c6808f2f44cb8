/*
 * Lets a user choose, pay and cancel a subscription plan and see its bills and sessions. The
 * handlers decide which step applies, while the imported functions move the money and the periods.
 * The user's subscription is the shared state: a period that is over must be ended before it is
 * judged, and a new one replaces it only after its payment is taken or under way.
 */
import { mixed, number, object } from 'yup';
import type { PaymentMethod, SubscriptionSettingsAnswer, TermConsentMap } from '@/backend_client';
import type { Backend } from '../Backend';
import { forUser, type Answers } from '../http/Answers';
import { pageOf } from '../http/pageOf';
import { read } from '../http/read';
import { Refusal } from '../http/Refusal';
import {
  askForDue,
  bankAsks,
  cancelPlan,
  clearDue,
  endPeriodIfOver,
  goOn,
  newPeriod,
  payerOr,
  settleBeforeLeaving,
  takeDue,
  tellOfSubscription,
} from '../lives/subscription';
import { allowanceFor } from '../rules/allowance';
import { isOwn } from '../rules/payers';
import { findCharger, findEvse, found } from '../world/find';
import type { Operator } from '../world/Operator';
import { operatorOf, operatorOfUser } from '../world/operatorOf';
import type { User } from '../world/User';

const activation = object({ plan: number().required(), paymentMethod: number(), terms: mixed<TermConsentMap>() });
/**
 * Searches only the user's own methods, so an id from elsewhere finds nothing; so does a missing
 * id.
 */
const ownMethod = (user: User, methodId: number | undefined) =>
  user.paymentMethods.filter(isOwn).find(({ id }) => id === methodId);
const refusalOf = (payer: PaymentMethod | 'balance' | undefined): Refusal =>
  new Refusal(422, payer === 'balance' ? 'Your balance is too low.' : 'Your card was declined.');

export const subscriptionSettings = (backend: Backend, operator: Operator, user: User): SubscriptionSettingsAnswer => {
  // A user who has a plan keeps it until they cancel it, even if plans are switched off.
  if (!operator.global.features?.subscriptions?.isEnabled && !user.subscription) return [];
  // A period may have run out since the last request, so it is ended before the subscription is
  // read for the answer.
  endPeriodIfOver(backend, user);
  return { ...operator.postPaidBilling, userSubscription: user.subscription };
};

export const subscriptionsArea = {
  getSubscriptionPlans: forUser((call, { world }) => operatorOf(world, call).plans),

  createSubscriptionActivate: forUser(({ body, user }, backend) => {
    const { plan: planId, paymentMethod, terms } = read(activation, body);
    const { plans, postPaidBilling } = operatorOfUser(backend.world, user);
    // What is owed for a plan can be paid also once nobody else gets it.
    const owed = user.subscription?.hasFailedPayment ? user.subscription.plan : undefined;
    // The owed plan is added at the end, so if it is still offered, the operator's present version
    // is found first.
    const plan = [...plans, ...(owed ? [owed] : [])].find(({ id }) => id === planId);
    if (!plan) throw new Refusal(422, 'This plan is no longer offered.');
    const method = payerOr(backend, user, ownMethod(user, paymentMethod));
    // The plan's own setting wins, even if it is false; the operator's applies only where the plan
    // has none.
    const mayBillOutside = plan.isPostPaidExternalBillingEnabled ?? postPaidBilling.isPostPaidExternalBillingEnabled;
    // Billing outside the app needs a post-paid plan and no chosen method; naming a method means
    // paying with it.
    const isExternal = plan.type === 'post-paid' && Boolean(mayBillOutside) && paymentMethod === undefined;
    // A plan that is free or has no price passes without any method.
    if ((plan.price ?? 0) > 0 && !method && !isExternal) throw new Refusal(412, 'Please choose how you want to pay.');

    // Must run before the subscription is read below, or an expired one would count as current.
    endPeriodIfOver(backend, user);
    const before = user.subscription;
    const isWaiting = before?.pendingTransaction?.status === 'pending';
    // Activating the same plan again does nothing while it is active and paid, or while its
    // payment is pending, so a repeated tap isn't charged twice.
    if (before?.plan.id === plan.id && (isWaiting || (before.status === 'active' && !before.hasFailedPayment))) return;
    // Reached only for a different plan: switching now would leave the running payment without its
    // subscription.
    if (isWaiting) throw new Refusal(409, 'A payment for your plan is still under way.');
    // A cancelled plan that hasn't ended is taken up again, without a new period or a new charge
    // here.
    if (before?.plan.id === plan.id && before.status === 'cancelled') {
      Object.assign(user.answeredTerms, terms);
      return goOn(backend, user);
    }
    // Comes after all the early exits, so the old plan is settled only when the user really
    // changes.
    settleBeforeLeaving(backend, user);

    const next = newPeriod(backend, user, plan, isExternal);
    if (plan.type === 'pre-paid' && bankAsks(next, method)) {
      // The callback puts the former subscription back, so the user isn't left with a plan that
      // was never paid.
      const pendingTransaction = askForDue(backend, user, next, method, () => (user.subscription = before));
      // Until the bank has confirmed, the new period counts as unpaid and pending.
      Object.assign(next, { status: 'pending', hasFailedPayment: true, pendingTransaction });
    } else if (plan.type === 'pre-paid' && !takeDue(backend, user, next, method)) throw refusalOf(method);
    Object.assign(user.answeredTerms, terms);
    // A declined payment has thrown by now, so the former subscription is still in place in that
    // case.
    user.subscription = next;
    tellOfSubscription(backend, user);
  }),

  updateSubscriptionCancel: forUser(({ user }, backend) => {
    // Ends the request if there is no subscription, so cancelPlan can count on one.
    found(user.subscription);
    cancelPlan(backend, user);
  }),

  createSubscriptionPay: forUser(({ body, user }, backend) => {
    const { paymentMethodId } = read(object({ paymentMethodId: number().required() }), body);
    const subscription = found(user.subscription);
    const method = found(payerOr(backend, user, ownMethod(user, paymentMethodId)));
    // While a payment is pending no second one is begun; the request just returns the one under
    // way.
    if (subscription.pendingTransaction?.status !== 'pending') {
      // If the bank has to confirm, the debt stays open and is marked as failed for now. Otherwise
      // the money is taken at once and the debt cleared, or the request is refused.
      if (bankAsks(subscription, method)) {
        subscription.pendingTransaction = askForDue(backend, user, subscription, method);
        subscription.hasFailedPayment = true;
      } else if (takeDue(backend, user, subscription, method)) clearDue(backend, user, subscription, method);
      else throw refusalOf(method);
      tellOfSubscription(backend, user);
    }
    return { pendingTransaction: subscription.pendingTransaction };
  }),

  getSubscriptionBillingHistory: forUser(({ user, query }) => pageOf(user.subscriptionBills, query)),

  getSubscriptionSessionHistory: forUser(({ user }) => user.subscriptionSessions),

  getCanUseChargingAllowanceByEvseId: forUser(({ path, user }, { world }) => {
    const code = path['evse_id'] ?? '';
    // A public EVSE states its current type, while a home charger counts as "ac". If neither is
    // found, the value is undefined and the request ends below.
    const currentType = findEvse(world, code)?.evse.currentType ?? (findCharger(world, code) && 'ac');
    // Only null means that the plan gives no allowance for this current type.
    return { can_use: allowanceFor(user.subscription, found(currentType)) !== null };
  }),
} satisfies Partial<Answers>;
