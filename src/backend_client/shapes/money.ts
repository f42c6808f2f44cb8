import {
  decimal,
  decimalPlaces,
  dictionary,
  given,
  list,
  listOrEmpty,
  numberId,
  optional,
  optionalList,
  or,
  possiblyEmpty,
  record,
  reference,
  type Shape,
  text,
  textId,
  texts,
} from './Shape';

const amount = or(decimal, 0);
const words = or(textId, undefined);

/** When the backend has taken rows out of a list, it sends the list as a record. */
const evseIds: Shape = (value) =>
  optionalList(numberId)(typeof value === 'object' && value !== null ? Object.values(value) : value);

export const paymentMethod = record({ id: numberId, name: or(textId, ''), eligibleAssets: evseIds });
export const bank = record({ id: given, name: text });
export const paymentTransaction = record({ totalAmount: optional(decimal) });

/** A package without a price can't be sold. */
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

const invoiceField = record({
  label: words,
  required: optional(record()),
  show: optionalList(record({ field: text })),
  options: (value) => (Array.isArray(value) ? list(record({ options: texts })) : texts)(value),
});
/** The backend may send an empty list while there are no details. */
export const invoiceDetails = record({ fields: possiblyEmpty(dictionary(invoiceField)), details: optional(record()) });

const currency = record({
  code: words,
  sign: words,
  minorUnitDecimal: or(decimalPlaces, undefined),
  minorUnitPrecision: or(decimalPlaces, undefined),
  minorUnitSign: words,
});
export const currencies = dictionary(currency);

export const sessionStats = record({
  totalCost: optional(record({ amount })),
  energy: optional(record({ all_kwh: words, personal_kwh: words, public_kwh: words })),
});
