import type { EvseId, Page } from '../records/forms';
import type { PaymentTransaction } from '../records/money';
import type {
  SubscriptionActivation,
  SubscriptionBillingHistoryEntry,
  SubscriptionPlan,
  SubscriptionSessionHistoryEntry,
} from '../records/subscriptions';
import { endpoint, type NoMembers } from './endpoint';
import { settings } from './settings';

export const subscriptions = {
  getSettingSubscriptions: settings.getSettingSubscriptions,
  getSubscriptionPlans: endpoint<NoMembers, SubscriptionPlan[]>('GET /app/subscriptions/plans', { wrapped: 'data' }),
  createSubscriptionActivate: endpoint<{ payload: SubscriptionActivation }, void>('POST /app/subscriptions/activate'),
  updateSubscriptionCancel: endpoint<NoMembers, void>('PATCH /app/subscriptions/cancel'),
  getSubscriptionBillingHistory: endpoint<{ page?: number; perPage?: number }, Page<SubscriptionBillingHistoryEntry>>(
    'GET /app/subscriptions/billing-history',
    { query: ['page', 'perPage'], argument: 'optional' },
  ),
  getSubscriptionSessionHistory: endpoint<NoMembers, SubscriptionSessionHistoryEntry[]>(
    'GET /app/subscriptions/session-history',
    { wrapped: 'data' },
  ),
  createSubscriptionPay: endpoint<
    { payload: { paymentMethodId: number } },
    { pendingTransaction?: PaymentTransaction | null }
  >('POST /app/subscriptions/pay'),
  getCanUseChargingAllowanceByEvseId: endpoint<{ evse_id: EvseId }, { can_use: boolean }>(
    'GET /app/can-use-charging-allowance/{evse_id}',
  ),
};
