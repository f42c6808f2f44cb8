import { paymentReducer } from './paymentSlice';

export const reducers = { payment: paymentReducer };

export * from './methods/paymentMethodRules';
export * from './methods/PaymentsEndpoints';
export { methodsForSession } from './methods/methodsForSession';
export { usualMethod } from './methods/usualMethod';
export { usePaymentMethods } from './methods/usePaymentMethods';
export * from './partners/PartnersEndpoints';
export * from './paymentSlice';
export * from './processor/PaymentProcessorService';
export * from './processor/processorFor';
export * from './processor/processorRules';
export * from './processor/transactionRules';
export * from './wallet/HistoryEndpoints';
export * from './wallet/TopUpEndpoints';
export { updateUserBalance } from './wallet/updateUserBalance';
export * from './wallet/VouchersEndpoints';
export * from './wallet/walletBalance';
export { usePaymentMethodsWithDefault } from './methods/usePaymentMethodsWithDefault';
export * from './methods/addingErrors';
export { lookBeforePaying } from './lookBeforePaying';
export * from './processor/debits';
export { paymentRoadOf } from './methods/paymentRoadOf';
export { useCanAddPaymentMethod } from './methods/useCanAddPaymentMethod';
export { usePaymentMethodAllowed } from './methods/usePaymentMethodAllowed';
export * from './processor/platformPayRules';
export * from './processor/successAddresses';
