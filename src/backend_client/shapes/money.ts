import {
  decimal,
  listOrEmpty,
  numberId,
  optional,
  optionalList,
  or,
  record,
  reference,
  type Shape,
  text,
  textId,
} from './Shape';

const amount = or(decimal, 0);
const words = or(textId, undefined);

/** A list from which the backend has taken rows comes as a record. */
const evseIds: Shape = (value) =>
  optionalList(numberId)(typeof value === 'object' && value !== null ? Object.values(value) : value);

export const paymentMethod = record({ id: numberId, name: or(textId, ''), eligibleAssets: evseIds });
export const bank = record({ name: text });
export const paymentTransaction = record({ totalAmount: optional(decimal) });

/** One without a price can't be sold. */
export const topUpPackage = record({
  id: numberId,
  price: decimal,
  bonus: or(decimal, undefined),
  currencyId: reference,
});
export const topUpStatus = record({
  autoTopUpPackage: optional(topUpPackage),
  externalBalanceTopUpUrl: optional(text),
});

export const balanceHistory = record({
  data: listOrEmpty(
    record({ amount, note: words, reason: words, app_info: words, receiptUrl: optional(text), currencyId: reference }),
  ),
});
export const vouchers = record({
  timeLimited: optionalList(record({ title: words, totalAmount: amount, remainingAmount: amount, expiryDate: text })),
});

export const sessionStats = record({
  totalCost: optional(record({ amount })),
  energy: optional(record({ all_kwh: words, personal_kwh: words, public_kwh: words })),
});
