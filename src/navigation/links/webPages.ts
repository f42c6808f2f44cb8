/** Pages from outside, in both trees. A link can't make the app show HTML of its own. */
export const webPages = {
  GenericWebView: { path: 'genericWebView/:source', parse: { isHtml: () => false } },
  ReceiptPortal: 'receiptPortal/:href',
};
