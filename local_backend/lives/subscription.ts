/*
 * Keeps a user's plan: its fees, its bills, its renewal and its end. What is due gathers in
 * subscription.fees, from newPeriod and from sessions added by addToFees, until takeDue charges it
 * at once or askForDue lets the user confirm it; both lead to clearDue, which writes the bill and
 * sets the due amount to zero. Pre-paid plans pay for the coming period, post-paid ones for the
 * past one, or earlier if a threshold is passed or the user leaves.
 */
import type { PaymentMethod, SubscriptionPlan, UserSubscription } from '@/backend_client';
import type { Backend } from '../Backend';
import { HERE } from '../http/HERE';
import { Refusal } from '../http/Refusal';
import { bankDecision } from '../rules/bankDecision';
import { convert } from '../rules/convert';
import { gathersFees } from '../rules/gathersFees';
import { ownPayer } from '../rules/payers';
import { toCents } from '../rules/toCents';
import { writtenDate } from '../rules/writtenDate';
import { findCharger } from '../world/find';
import { operatorOfUser } from '../world/operatorOf';
import type { Session } from '../world/Session';
import type { User } from '../world/User';
import { book } from './book';
import { askToConfirm } from './transactions';
import { balanceOf, changeBalance } from './wallet';

/** A saved method, the operator outside the app, or the wallet. */
export type Payer = PaymentMethod | 'external' | 'balance';

export const tellOfSubscription = ({ broadcast }: Backend, user: User): void => {
  if (user.subscription)
    broadcast.toUser(user.profile.id, 'UserSubscriptionUpdated', { updatedUserSubscription: user.subscription });
};

/**
 * A day that the next month lacks rolls over into the month after: 31 January leads to 3 March
 * when February has 28 days.
 */
const monthFrom = (now: number): string => {
  const date = new Date(now);
  date.setUTCMonth(date.getUTCMonth() + 1);
  return date.toISOString();
};

const dueOf = (subscription: UserSubscription): number => subscription.fees?.totalAmount.due ?? 0;

/** A period that begins now, and whose fees for the plan and for the user's chargers at home are due. */
export const newPeriod = (
  { clock, world }: Backend,
  { profile }: User,
  plan: SubscriptionPlan,
  isExternal = false,
): UserSubscription => {
  const { price = 0, feePerEachPersonalChargePoint: perCharger = 0 } = plan;
  // Counts the chargers at the moment the period begins. A price of 4.90 and 2.50 for each of two
  // chargers make 9.90 due. Nothing is charged here; that is up to the caller.
  const ofChargers = perCharger * [...world.chargers.values()].filter(({ ownerId }) => ownerId === profile.id).length;
  return {
    plan,
    status: 'active',
    endDate: monthFrom(clock.now()),
    shouldUseExternalBilling: isExternal,
    allowancesUsage: { ac: 0, dc: 0 },
    fees: {
      totalAmount: { due: toCents(price + ofChargers) },
      baseFeeAmount: { total: price },
      personalChargePointFeeAmount: { total: ofChargers },
      chargingFeeAmount: { total: 0, paid: 0, due: 0 },
    },
  };
};

/** Call it when what was due has been paid: writes the bill, and the plan counts as paid again. */
export const clearDue = ({ world, clock }: Backend, user: User, subscription: UserSubscription, payer: Payer): void => {
  const { plan, fees, status } = subscription;
  const due = dueOf(subscription);
  // With nothing due no bill is written, but the status and the failure marks below are still
  // reset.
  if (fees && due > 0) {
    const id = world.nextId();
    const charging = fees.chargingFeeAmount;
    // Newest first. The base fee on the bill is whatever isn't charging, so it includes the
    // chargers at home: of 21.40 due with 6.50 for charging, 14.90 remain.
    user.subscriptionBills.unshift({
      id,
      creationDate: writtenDate(clock.now()),
      subscriptionPlanName: plan.name,
      totalAmount: due,
      baseFeeAmount: toCents(due - charging.due),
      chargingFeeAmount: charging.due,
      currencyId: plan.currencyId,
      operatorCountry: plan.operatorCountry,
      receiptUrl: `${HERE}/documents/receipts/subscription-${id}.pdf`,
      ...(payer === 'external' && { billingType: 'external' }),
      ...(typeof payer === 'object' && {
        billingType: 'internal',
        paymentDetails: { ...payer, bankTransferType: payer.bankTransferType ?? undefined },
        paymentMethodLast4: payer.name.slice(-4),
      }),
    });
    // Comes after the bill, which reads the amounts that are reset here.
    fees.totalAmount.due = 0;
    Object.assign(charging, { paid: charging.total, due: 0 });
    for (const session of user.subscriptionSessions) session.isPaid = true;
  }
  // Payment revives only a suspended or pending plan. A cancelled one stays cancelled, though its
  // debt is paid.
  const isHeldUp = status === 'suspended' || status === 'pending';
  Object.assign(subscription, {
    status: isHeldUp ? 'active' : status,
    hasFailedPayment: false,
    pendingTransaction: null,
  });
};

/** Without a payment processor no card can be charged, and the balance pays. */
export const payerOr = (
  { world }: Backend,
  user: User,
  method: PaymentMethod | undefined,
): PaymentMethod | 'balance' | undefined =>
  operatorOfUser(world, user).payments.paymentProcessor ? method : 'balance';

const usualPayer = (backend: Backend, user: User, subscription: UserSubscription): Payer | undefined =>
  subscription.shouldUseExternalBilling ? 'external' : payerOr(backend, user, ownPayer(user));

/** Takes what is due without asking the user; false when the bank wants to ask them, or declines. */
export const takeDue = (backend: Backend, user: User, subscription: UserSubscription, payer?: Payer): boolean => {
  const amount = dueOf(subscription);
  // Nothing due counts as paid and a missing payer as unpaid; neither leaves a booking. Beyond
  // this point a refusal is booked too, as 'declined'.
  if (amount === 0) return true;
  if (!payer) return false;
  const { currencyId } = subscription.plan;
  const isPaid =
    payer === 'balance'
      ? balanceOf(user, currencyId) >= amount
      : payer === 'external' || bankDecision(payer) === 'pays';
  // The balance pays in full or not at all. An external payer counts as paid without any check.
  if (isPaid && payer === 'balance')
    changeBalance(backend, user, { amount: -amount, currencyId }, { note: subscription.plan.name });
  const method = typeof payer === 'string' ? payer : payer.name;
  book(backend, user, { purpose: 'subscription', amount, method, outcome: isPaid ? 'paid' : 'declined' });
  if (isPaid) clearDue(backend, user, subscription, payer);
  return isPaid;
};

/**
 * Lets a caller choose askForDue before takeDue, which would book a bank's question as declined.
 * As a type guard it also narrows the payer to a saved method.
 */
export const bankAsks = (subscription: UserSubscription, payer?: Payer): payer is PaymentMethod =>
  dueOf(subscription) > 0 && typeof payer === 'object' && bankDecision(payer) === 'asks';

/** The user has to confirm the payment of what is due. */
export const askForDue = (
  backend: Backend,
  user: User,
  subscription: UserSubscription,
  method: PaymentMethod,
  onDeclined?: () => void,
) => {
  const { currencyId } = subscription.plan;
  const demand = { purpose: 'subscription', amount: dueOf(subscription), currencyId, method } as const;
  return askToConfirm(backend, user, demand, (isPaid) => {
    // Cleared whichever way the bank decides, so that a declined payment can be asked for anew.
    subscription.pendingTransaction = null;
    if (isPaid) clearDue(backend, user, subscription, method);
    else onDeclined?.();
    tellOfSubscription(backend, user);
  });
};

/** Takes what a post-paid plan has gathered before its user leaves it. */
export const settleBeforeLeaving = (backend: Backend, user: User): void => {
  const { subscription } = user;
  if (subscription?.plan.type !== 'post-paid') return;
  const payer = usualPayer(backend, user, subscription);
  if (bankAsks(subscription, payer)) {
    const scaPendingTransaction = askForDue(backend, user, subscription, payer);
    // The exception stops the caller before it changes the plan. Once the user has confirmed,
    // nothing is due, and a second attempt to leave goes through.
    throw new Refusal(428, 'Please confirm the payment of the amount due.', { scaPendingTransaction });
  }
  if (!takeDue(backend, user, subscription, payer)) throw new Refusal(404, 'The amount due could not be billed.');
};

/** Once its date has passed, a plan is renewed, suspended for want of money, or over. */
export const endPeriodIfOver = (backend: Backend, user: User): void => {
  const { subscription: old } = user;
  if (!old?.endDate || Date.parse(old.endDate) > backend.clock.now()) return;
  // A cancelled plan simply ends, and a suspended one has had its extra period without being paid.
  // Neither is renewed.
  if (old.status === 'cancelled' || old.status === 'suspended') old.status = 'expired';
  if (old.status !== 'active') return;
  const next = newPeriod(backend, user, old.plan, old.shouldUseExternalBilling);
  // A pre-paid plan pays for the period that begins, any other for the one that has ended. If that
  // fails, the unpaid fees are kept in a suspended plan that lasts until the new end date.
  const billed = old.plan.type === 'pre-paid' ? next : old;
  user.subscription = takeDue(backend, user, billed, usualPayer(backend, user, old))
    ? next
    : { ...billed, endDate: next.endDate, status: 'suspended', hasFailedPayment: true };
};

/** Puts an ended session on the bill of a post-paid plan that gathers such sessions; false when there is none. */
export const addToFees = (backend: Backend, { record, userId, evseId }: Session): boolean => {
  const user = backend.world.users.get(userId);
  const subscription = user?.subscription;
  const where = findCharger(backend.world, String(evseId)) ? 'home' : 'public';
  // False sends settle on to another way of paying. A session with nothing due isn't listed
  // either.
  if (!user || !subscription?.fees || !gathersFees(subscription, where) || !record.amountDue) return false;

  const { plan, fees } = subscription;
  const totalAmount = convert(Number(record.amountDue), record.currencyId, plan.currencyId);
  // Rounds to cents after each addition, so that fractions from the conversion don't pile up.
  const plus = (amount: number) => toCents(amount + totalAmount);
  const charging = fees.chargingFeeAmount;
  fees.totalAmount.due = plus(fees.totalAmount.due);
  Object.assign(charging, { total: plus(charging.total), due: plus(charging.due) });
  Object.assign(record, { paymentMethodType: 'subscription', paymentMethodId: null });
  // Listed before the threshold is checked, because clearDue marks the listed sessions as paid and
  // this one is part of that bill.
  user.subscriptionSessions.unshift({
    sessionId: Number(record.id),
    startDate: record.startedAt ? writtenDate(Date.parse(record.startedAt)) : '',
    name: backend.world.places.get(record.locationId ?? 0)?.details.name ?? 'Home',
    totalAmount,
    currencyId: plan.currencyId,
    operatorCountry: plan.operatorCountry,
    isPaid: false,
    totalEnergy: record.energy,
    totalDuration: record.duration,
  });
  // The whole amount due counts, base fee included, and has to exceed the threshold: at 150, a due
  // amount of 150.00 waits and 150.01 is taken. If taking it fails, the session still stays on the
  // plan's bill, and only hasFailedPayment shows it.
  if (plan.usageThreshold && dueOf(subscription) > plan.usageThreshold)
    subscription.hasFailedPayment = !takeDue(backend, user, subscription, usualPayer(backend, user, subscription));
  tellOfSubscription(backend, user);
  return true;
};

/** Takes a cancelled plan up again. Until its end that costs nothing, as the period is paid. */
export const goOn = (backend: Backend, user: User): void => {
  if (user.subscription) Object.assign(user.subscription, { status: 'active', isCancelled: false });
  tellOfSubscription(backend, user);
};

export const cancelPlan = (backend: Backend, user: User): void => {
  if (!user.subscription || user.subscription.status === 'cancelled') return;
  // Comes first because it throws when the amount due can't be taken, and the plan then stays as
  // it was.
  settleBeforeLeaving(backend, user);
  // The end date is left alone: the plan can be used until then, and endPeriodIfOver turns it to
  // 'expired' afterwards.
  Object.assign(user.subscription, { status: 'cancelled', isCancelled: true });
  tellOfSubscription(backend, user);
};
