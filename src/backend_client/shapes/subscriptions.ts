/*
 * Builds the shapes for subscription plans, a user's subscription with its fees, billed sessions
 * and bills by nesting a few small shared shapes into larger records. The plan shape becomes part
 * of the user's subscription, which in turn becomes part of the settings shape.
 */
import {
  decimal,
  filledIn,
  flag,
  listOrEmpty,
  numberId,
  optional,
  or,
  record,
  reference,
  type Shape,
  text,
  textId,
} from './Shape';

const words = or(textId, '');
/**
 * The fallback is what tells this from `sum`: a missing amount stays undefined here, but becomes 0
 * there.
 */
const figure = or(decimal, undefined);
const sum = or(decimal, 0);
const energies = or(record({ ac: figure, dc: figure }), undefined);

export const plan = record({
  id: numberId,
  name: words,
  description: or(text, undefined),
  currencyId: reference,
  price: figure,
  feePerEachPersonalChargePoint: figure,
  usageThreshold: figure,
  allowanceType: or(text, 'none'),
  allowances: energies,
});

/**
 * Shared by the record below and by `userSubscription`, so that both read a pending transaction by
 * the same rule.
 */
const pendingTransaction = optional(record({ id: reference }));
export const withPendingTransaction = record({ pendingTransaction });

export const userSubscription = record({
  plan,
  endDate: or(text, undefined),
  hasFailedPayment: flag,
  pendingTransaction,
  allowancesUsage: energies,
  fees: filledIn({
    totalAmount: filledIn({ due: sum }),
    baseFeeAmount: filledIn({ total: sum }),
    personalChargePointFeeAmount: filledIn({ total: sum }),
    chargingFeeAmount: filledIn({ total: sum, paid: sum, due: sum }),
  }),
});

/**
 * Applied only to what isn't a list: `subscriptionSettings` passes a list on unchanged.
 */
const settingsRecord = record({ userSubscription: optional(userSubscription) });
/** The backend sends a list where the operator has no subscriptions. */
export const subscriptionSettings: Shape = (value) => (Array.isArray(value) ? value : settingsRecord(value));

export const billedSession = record({
  startDate: words,
  name: words,
  totalAmount: sum,
  totalEnergy: sum,
  totalDuration: sum,
});

export const bills = record({
  data: listOrEmpty(
    record({
      creationDate: words,
      subscriptionPlanName: words,
      totalAmount: sum,
      baseFeeAmount: figure,
      chargingFeeAmount: figure,
      receiptUrl: optional(text),
      paymentDetails: or(record({ name: words }), undefined),
    }),
  ),
});
