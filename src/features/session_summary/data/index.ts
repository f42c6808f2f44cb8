export * from './history/historyRanges';
export * from './history/historyRules';
export * from './paying/BankTransferPaymentTarget';
export * from './paying/getTextForPayment';
export { ownMethodOf } from './paying/ownMethodOf';
export * from './paying/payByCardOrWallet';
export * from './paying/payingRules';
export * from './summary/getSessionPaymentData';
export * from './summary/summaryRules';
