/** Pages from outside, in both trees. */
export const webPages = { GenericWebView: 'genericWebView/:source', ReceiptPortal: 'receiptPortal/:href' };
