/*
 * Declares the calls for choosing, activating, paying and cancelling a subscription, and for
 * looking back at its bills and sessions. The settings call is borrowed from `settings`, so that
 * one declaration serves both groups.
 */
import type { EvseId, Page } from '../records/forms';
import type { PaymentTransaction } from '../records/money';
import type {
  SubscriptionActivation,
  SubscriptionBillingHistoryEntry,
  SubscriptionPlan,
  SubscriptionSessionHistoryEntry,
} from '../records/subscriptions';
import { anything, list, record } from '../shapes/Shape';
import * as shapes from '../shapes/subscriptions';
import { endpoint, type NoMembers } from './endpoint';
import { settings } from './settings';

/**
 * Activation and payment are marked `isOnce`, because a repeat could charge again; cancelling
 * isn't. The bills come in pages, the billed sessions as one list under `data`. After
 * `createSubscriptionPay`, `pendingTransaction` may be missing or null as well as present, so test
 * for both before following the transaction.
 */
export const subscriptions = {
  getSettingSubscriptions: settings.getSettingSubscriptions,
  getSubscriptionPlans: endpoint<NoMembers, SubscriptionPlan[]>('GET /app/subscriptions/plans', list(shapes.plan), {
    wrapped: 'data',
  }),
  createSubscriptionActivate: endpoint<{ payload: SubscriptionActivation }, void>(
    'POST /app/subscriptions/activate',
    anything,
    { isOnce: true },
  ),
  updateSubscriptionCancel: endpoint<NoMembers, void>('PATCH /app/subscriptions/cancel', anything),
  getSubscriptionBillingHistory: endpoint<{ page?: number; perPage?: number }, Page<SubscriptionBillingHistoryEntry>>(
    'GET /app/subscriptions/billing-history',
    shapes.bills,
    { query: ['page', 'perPage'], argument: 'optional' },
  ),
  getSubscriptionSessionHistory: endpoint<NoMembers, SubscriptionSessionHistoryEntry[]>(
    'GET /app/subscriptions/session-history',
    list(shapes.billedSession),
    { wrapped: 'data' },
  ),
  createSubscriptionPay: endpoint<
    { payload: { paymentMethodId: number } },
    { pendingTransaction?: PaymentTransaction | null }
  >('POST /app/subscriptions/pay', shapes.withPendingTransaction, { isOnce: true }),
  getCanUseChargingAllowanceByEvseId: endpoint<{ evse_id: EvseId }, { can_use: boolean }>(
    'GET /app/can-use-charging-allowance/{evse_id}',
    record(),
  ),
};
