import { mixed, number, object } from 'yup';
import type { SubscriptionPlan, SubscriptionSettingsAnswer, TermConsentMap } from '@/backend_client';
import type { Backend } from '../Backend';
import { forUser, type Answers } from '../http/Answers';
import { HERE } from '../http/HERE';
import { pageOf } from '../http/pageOf';
import { read } from '../http/read';
import { Refusal } from '../http/Refusal';
import { askToConfirm } from '../lives/transactions';
import { allowanceFor } from '../rules/allowance';
import { bankDecision } from '../rules/bankDecision';
import { findCharger, findEvse, found } from '../world/find';
import type { Operator } from '../world/Operator';
import { operatorOf, operatorOfUser } from '../world/operatorOf';
import type { User } from '../world/User';

const activation = object({ plan: number().required(), paymentMethod: number(), terms: mixed<TermConsentMap>() });

export const subscriptionSettings = (operator: Operator, user: User): SubscriptionSettingsAnswer =>
  operator.global.features?.subscriptions?.isEnabled
    ? { ...operator.postPaidBilling, userSubscription: user.subscription }
    : [];

const monthFrom = (now: number): string => {
  const date = new Date(now);
  date.setUTCMonth(date.getUTCMonth() + 1);
  return date.toISOString();
};

/** The plan begins now and is written down with its bill. */
const subscribe = ({ world, clock, broadcast }: Backend, user: User, plan: SubscriptionPlan, cardId?: number): void => {
  const { price = 0, name, currencyId, operatorCountry } = plan;
  user.subscription = {
    plan,
    status: 'active',
    endDate: monthFrom(clock.now()),
    allowancesUsage: { ac: 0, dc: 0 },
    fees: {
      totalAmount: { due: plan.type === 'post-paid' ? price : 0 },
      baseFeeAmount: { total: price },
      personalChargePointFeeAmount: { total: 0 },
      chargingFeeAmount: { total: 0, paid: 0, due: 0 },
    },
  };
  if (plan.type === 'pre-paid' && price > 0) {
    const id = world.nextId();
    user.subscriptionBills.unshift({
      id,
      creationDate: clock.iso().slice(0, 10),
      subscriptionPlanName: name,
      totalAmount: price,
      baseFeeAmount: price,
      currencyId,
      operatorCountry,
      billingType: 'internal',
      paymentMethodType: 'card',
      paymentMethodLast4: user.paymentMethods.find((method) => method.id === cardId)?.name.slice(-4),
      receiptUrl: `${HERE}/documents/receipts/subscription-${id}.pdf`,
    });
  }
  broadcast.toUser(user.profile.id, 'UserSubscriptionUpdated', { updatedUserSubscription: user.subscription });
};

export const subscriptionsArea = {
  getSubscriptionPlans: forUser((call, { world }) => operatorOf(world, call).plans),

  createSubscriptionActivate: forUser(({ body, user }, backend) => {
    const { plan: planId, paymentMethod, terms } = read(activation, body);
    const plan = operatorOfUser(backend.world, user).plans.find(({ id }) => id === planId);
    if (!plan) throw new Refusal(422, 'This plan is no longer offered.');
    const method = user.paymentMethods.find(({ id }) => id === paymentMethod);
    if ((plan.price ?? 0) > 0 && !method) throw new Refusal(412, 'Please choose how you want to pay.');
    const decision = method ? bankDecision(method) : 'pays';
    if (decision === 'declines') throw new Refusal(422, 'Your card was declined.');

    Object.assign(user.answeredTerms, terms);
    if (decision === 'pays') {
      subscribe(backend, user, plan, paymentMethod);
      return;
    }
    const pending = askToConfirm(
      backend,
      user,
      { purpose: 'subscription', amount: plan.price ?? 0, method },
      (isPaid) => {
        if (isPaid) subscribe(backend, user, plan, paymentMethod);
        else user.subscription = null;
      },
    );
    if (plan.type === 'post-paid') throw new Refusal(428, 'Please confirm this.', { scaPendingTransaction: pending });
    user.subscription = { plan, status: 'pending', pendingTransaction: pending };
  }),

  updateSubscriptionCancel: forUser(({ user }, { broadcast }) => {
    const subscription = found(user.subscription);
    Object.assign(subscription, { status: 'cancelled', isCancelled: true });
    broadcast.toUser(user.profile.id, 'UserSubscriptionUpdated', { updatedUserSubscription: subscription });
  }),

  createSubscriptionPay: forUser(({ body, user }, backend) => {
    const { paymentMethodId } = read(object({ paymentMethodId: number().required() }), body);
    const subscription = found(user.subscription);
    const method = found(user.paymentMethods.find(({ id }) => id === paymentMethodId));
    const settled = () =>
      Object.assign(subscription, { status: 'active', hasFailedPayment: false, pendingTransaction: null });
    const decision = bankDecision(method);
    if (decision === 'declines') throw new Refusal(422, 'Your card was declined.');
    if (decision === 'pays') {
      settled();
      return {};
    }
    const amount = subscription.fees?.totalAmount.due ?? 0;
    const pending = askToConfirm(backend, user, { purpose: 'subscription', amount, method }, (isPaid) => {
      if (isPaid) settled();
      else subscription.pendingTransaction = null;
    });
    subscription.pendingTransaction = pending;
    return { pendingTransaction: pending };
  }),

  getSubscriptionBillingHistory: forUser(({ user, query }) => pageOf(user.subscriptionBills, query)),

  getSubscriptionSessionHistory: forUser(({ user }, { world }) => {
    const sessions = [...world.sessions.values()].filter(
      ({ userId, record }) => userId === user.profile.id && record.isUsingChargingAllowance,
    );
    return sessions.reverse().map(({ record }) => ({
      sessionId: Number(record.id),
      startDate: record.startedAt?.slice(0, 10) ?? '',
      name: world.places.get(record.locationId ?? 0)?.details.name ?? 'Home',
      totalAmount: record.totalAmount,
      currencyId: record.currencyId,
      operatorCountry: record.operatorCountry,
      isPaid: record.paymentStatus === 'paid',
      totalEnergy: record.energy,
      totalDuration: record.duration,
    }));
  }),

  getCanUseChargingAllowanceByEvseId: forUser(({ path, user }, { world }) => {
    const code = path['evse_id'] ?? '';
    const currentType = findEvse(world, code)?.evse.currentType ?? (findCharger(world, code) && 'ac');
    return { can_use: allowanceFor(user.subscription, found(currentType)) !== null };
  }),
} satisfies Partial<Answers>;
