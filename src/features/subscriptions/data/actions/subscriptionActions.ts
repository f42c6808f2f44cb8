import { answerOf, type Failure } from '@/app/cache/answerOf';
import { askingPace } from '@/app/cache/lost_answers/askingPace';
import { mayHaveActed } from '@/app/cache/lost_answers/mayHaveActed';
import { orFindOut } from '@/app/cache/lost_answers/orFindOut';
import { untilFound } from '@/app/cache/lost_answers/untilFound';
import { toRequestError } from '@/app/cache/RequestError';
import type { Translate } from '@/app/localisation/texts';
import type {
  PaymentTransaction,
  SubscriptionActivation,
  SubscriptionPlan,
  SubscriptionSettings,
  TermConsentMap,
  UserSubscription,
} from '@/backend_client';
import { requiresSCA } from '@/features/payments/data/processor/transactionRules';

import type { PurchaseEnd } from '@/features/payments/data/wallet/purchase';

import { hasEnded } from '../hasEnded';
import { isUnpaid } from '../isUnpaid';
import type { PlanPayment } from '../plans/planPayment';
import { ActionType } from './ActionType';

type Sent<Answer = unknown> = Promise<{ data?: Answer; error?: Failure }>;

/** What the actions need of the backend, the bank and the user's language. */
export interface ActionSteps {
  t: Translate;
  /** The subscription before the action. */
  held: UserSubscription | undefined;
  /** The amount due as text; empty when nothing is due. */
  dueAmount: string;
  activate: (payload: SubscriptionActivation) => Sent;
  cancel: () => Sent;
  cancelSCA: (transactionId: number) => Sent;
  /** `undefined` when the settings can't be read. */
  readSettings: () => Promise<SubscriptionSettings | undefined>;
  /** Has the user's bank confirm an amount due that stands in an action's way. Else that payment is cancelled. */
  authenticateDue: (transaction: PaymentTransaction) => Promise<PurchaseEnd>;
  /** Cancels such a payment unless it went through; without an id, the one that an earlier action has left. */
  settleDue: (transactionId?: number) => Promise<PurchaseEnd>;
}

/** What an action has come to, and what follows on the screen. */
export interface Outcome {
  /** The backend has done the action, and no payment is pending. */
  isDone?: boolean;
  closes?: boolean;
  toast?: { type: 'success' | 'warning' | 'error'; text: string; isLong?: boolean };
  /** Shown beside the plan until the next action. */
  error?: string;
  addsCard?: boolean;
}

const done = (text?: string): Outcome => ({
  isDone: true,
  closes: true,
  toast: text ? { type: 'success', text } : undefined,
});
const failed = (text?: string, isLong?: boolean): Outcome => (text ? { toast: { type: 'error', text, isLong } } : {});
export const notActivated = (t: Translate): Outcome => failed(t('subscriptionPlans:alerts.activation_failed'));
export const notCancelled = (t: Translate): Outcome => ({
  ...failed(t('subscriptionPlans:alerts.cancellation_failed')),
  closes: true,
});
/** The backend hasn't told what became of the action, so the app says neither "done" nor "failed". */
const unknown = (t: Translate): Outcome => ({
  closes: true,
  toast: { type: 'warning', text: t('connection-error:title'), isLong: true },
});

const getSubscriptionErrorResponse = (error: Failure) => {
  const { status, body } = answerOf(error);
  const { message, scaPendingTransaction }: { message?: unknown; scaPendingTransaction?: PaymentTransaction } = body;
  return {
    errorStatusCode: status,
    errorMessage: typeof message === 'string' && message.trim() ? message : undefined,
    scaPendingTransaction: status === 428 && requiresSCA(scaPendingTransaction) ? scaPendingTransaction : undefined,
  };
};

const resultText = (t: Translate, type: ActionType, result: 'success' | 'failed'): string | undefined =>
  type === ActionType.Failed
    ? undefined
    : t(`subscriptionPlans:alerts.${type === ActionType.ReNew ? 'renewal' : 'activation'}_${result}`);

const activated = (t: Translate, type: ActionType, { userSubscription }: SubscriptionSettings): Outcome => {
  // The notice of the failed payment takes the question's place.
  if (userSubscription?.hasFailedPayment) return {};
  return requiresSCA(userSubscription?.pendingTransaction) ? { closes: true } : done(resultText(t, type, 'success'));
};

type Sign = (now: SubscriptionSettings) => boolean;

/** Sends a change. If no answer comes, the settings tell whether it was made, and are returned too. */
const send = async <Answer>(steps: ActionSteps, change: Sent<Answer>, isMade: Sign) => {
  let settings: SubscriptionSettings | undefined;
  const answered = change.then(({ data, error }) => {
    if (error) throw error;
    return { data };
  });
  const look = async () => {
    settings = await steps.readSettings();
    return settings && isMade(settings) ? {} : undefined;
  };
  const result = await orFindOut<{ data?: Answer }>(answered, look).catch((error: unknown) => ({
    error: toRequestError(error),
  }));
  return { data: undefined, error: undefined, ...result, settings };
};

const isDuePaid: Sign = ({ userSubscription }) => userSubscription?.fees?.totalAmount.due === 0;

/** Reads the settings after the bank has confirmed a payment. The backend hears of that a moment later. */
const readOncePaid = async ({ readSettings }: ActionSteps, isDone: Sign): Promise<SubscriptionSettings | undefined> => {
  let settings: SubscriptionSettings | undefined;
  await untilFound(async () => {
    settings = await readSettings();
    return !settings || isDone(settings) || isDuePaid(settings) || undefined;
  }, askingPace.lateMs);
  return settings;
};

/** A user who has just paid what was due isn't asked to pay again. */
const confirmDue = (steps: ActionSteps, transaction: PaymentTransaction, isPaidFor: boolean): Promise<PurchaseEnd> =>
  isPaidFor ? steps.settleDue(transaction.id) : steps.authenticateDue(transaction);

const hasBegun = (planId: number, { userSubscription }: SubscriptionSettings): boolean =>
  userSubscription?.plan.id === planId && ['active', 'pending'].includes(userSubscription.status);

/**
 * After a failed payment a pre-paid plan is begun again, not paid. So is a plan that the balance pays: only a saved
 * method can pay the amount due by itself.
 */
export const mustActivateAgain = (own: UserSubscription, { isByBalance }: PlanPayment): boolean =>
  isUnpaid(own) && (own.plan.type === 'pre-paid' || Boolean(isByBalance));

/**
 * Begins, switches or renews a plan; with `Failed`, begins a pre-paid plan again whose payment has failed. `isPaidFor`:
 * the bank has just confirmed the payment of what was due.
 */
export const activateSubscription = async (
  steps: ActionSteps,
  type: ActionType,
  wish: { plan: SubscriptionPlan; payment: PlanPayment; terms?: TermConsentMap },
  isPaidFor = false,
): Promise<Outcome> => {
  const { t, held, dueAmount: formattedAmount } = steps;
  const { plan, payment, terms = {} } = wish;
  const { method, isExternal, isByBalance } = payment;
  if (plan.price !== 0 && !isExternal && !isByBalance && !method) return notActivated(t);
  if (!isPaidFor && (await steps.settleDue()) === 'open') return unknown(t);

  const isStillUnpaid: Sign = ({ userSubscription: now }) =>
    now !== undefined && now !== null && mustActivateAgain(now, payment);
  const activation = steps.activate({
    plan: plan.id,
    ...(method && { paymentMethod: method.id }),
    ...(Object.keys(terms).length > 0 && { terms }),
  });
  const isMade: Sign = (now) => hasBegun(plan.id, now) && !isStillUnpaid(now);
  const { error, settings: known } = await send(steps, activation, isMade);
  if (!error || mayHaveActed(error)) {
    const settings = known ?? (await steps.readSettings());
    if (!settings) return unknown(t);
    if (!error) return activated(t, type, settings);
    // The notice of the failed payment stays, so that the user can try again.
    if (isStillUnpaid(settings)) return notActivated(t);
  } else void steps.readSettings();

  const { errorStatusCode, errorMessage, scaPendingTransaction } = getSubscriptionErrorResponse(error);
  const unbilled = (action: 'activate' | 'switch') =>
    failed(t(`subscriptionPlans:unable_to_bill_when_${action}_message`, { formattedAmount }), true);
  if (scaPendingTransaction && held?.plan.type === 'post-paid') {
    const end = await confirmDue(steps, scaPendingTransaction, isPaidFor);
    if (end !== 'bought') return end === 'over' ? notActivated(t) : unknown(t);
    const settings = await readOncePaid(steps, isMade);
    if (!settings) return unknown(t);
    if (isMade(settings)) return activated(t, type, settings);
    // The bank has confirmed only the amount due. As that stood in the way, the plan can begin now.
    return isDuePaid(settings) ? activateSubscription(steps, type, wish, true) : unbilled('activate');
  }
  if (errorStatusCode === 404 && formattedAmount)
    return unbilled(type === ActionType.Switch || type === ActionType.ReNew ? 'switch' : 'activate');
  if (errorStatusCode === 412 && !isExternal && !isByBalance) return { addsCard: true };
  return { ...failed(errorMessage ?? resultText(t, type, 'failed'), Boolean(errorMessage)), closes: true };
};

/** `isPaidFor`: the bank has just confirmed the payment of what was due. */
export const cancelSubscription = async (steps: ActionSteps, isPaidFor = false): Promise<Outcome> => {
  const { t, dueAmount: formattedAmount } = steps;
  const cancelled = done(t('subscriptionPlans:alerts.cancellation_success'));
  if (!isPaidFor && (await steps.settleDue()) === 'open') return unknown(t);
  const { error, settings: known } = await send(steps, steps.cancel(), hasEnded);
  if (!error) return cancelled;
  if (isPaidFor || mayHaveActed(error)) {
    const settings = known ?? (await steps.readSettings());
    if (!settings) return unknown(t);
    if (hasEnded(settings)) return cancelled;
  }

  const { errorStatusCode, scaPendingTransaction } = getSubscriptionErrorResponse(error);
  const end = scaPendingTransaction && (await confirmDue(steps, scaPendingTransaction, isPaidFor));
  if (end === 'open') return unknown(t);
  if (end === 'bought') {
    const settings = await readOncePaid(steps, hasEnded);
    if (!settings) return unknown(t);
    if (hasEnded(settings)) return cancelled;
    // The bank has confirmed only the amount due, so the cancellation is sent again.
    if (isDuePaid(settings)) return cancelSubscription(steps, true);
  }
  return {
    ...notCancelled(t),
    error:
      errorStatusCode === 404 && formattedAmount
        ? t('subscriptionPlans:unable_to_bill_when_cancel_message', { formattedAmount })
        : undefined,
  };
};

export const cancelAuthentication = async (steps: ActionSteps, transactionId: number): Promise<Outcome> => {
  const { t, held } = steps;
  const isPaid: Sign = ({ userSubscription: now }) =>
    now?.plan.id === held?.plan.id && now?.status === 'active' && !now.hasFailedPayment;
  const isGivenUp: Sign = (now) => now.userSubscription?.pendingTransaction?.status !== 'pending' && !isPaid(now);
  const { error, settings: known } = await send(steps, steps.cancelSCA(transactionId), isGivenUp);
  const settings = known ?? (await steps.readSettings());
  // A cancellation that was answered proves nothing: the bank's yes may have come first.
  if (settings && isPaid(settings)) return done(t('subscriptionPlans:thank_you'));
  if (!error) return { toast: { type: 'success', text: t('subscriptionPlans:alerts.cancellation_success') } };
  return failed(getSubscriptionErrorResponse(error).errorMessage ?? t('payment-transaction-sca:cancel-failed-message'));
};
