import { fateOfLink } from './fateOfLink';

jest.mock('@brand/buildConfiguration', () => ({
  buildConfiguration: { backendConfiguration: { schema: 'https', host: { public: 'charge.example' } } },
}));

test.each([
  ['/public/invite/1-A7F3', ['waits', 'waits', 'waits', 'opens']],
  ['/page/payment_methods', ['waits', 'waits', 'waits', 'opens']],
  ['/user/invoice', ['waits', 'waits', 'waits', 'opens']],
  ['/public/v/GIFT', ['waits', 'waits', 'waits', 'opens']],
  ['/page/charging_session_summary/812', ['waits', 'waits', 'opens', 'opens']],
  ['/public/cs/400101', ['waits', 'opens', 'opens', 'opens']],
  ['/public/receipts/9', ['opens', 'opens', 'opens', 'opens']],
  ['/public/password/reset/abc123', ['opens', 'asksForSignIn', 'asksForSignIn', 'ends']],
  ['/page/login-link/x', ['opens', 'opens', 'opens', 'ends']],
  ['/user/loginLink/x', ['opens', 'opens', 'opens', 'ends']],
  ['//user//loginLink/x/?a=b', ['opens', 'opens', 'opens', 'ends']],
  ['/nothing/of/ours', ['ends', 'ends', 'ends', 'ends']],
  ['/?utm_source=mail', ['ends', 'ends', 'ends', 'ends']],
  ['https://charge.example/documents/manual.pdf', ['isForBrowser', 'isForBrowser', 'isForBrowser', 'isForBrowser']],
  ['https://charge.example/documents/report', ['isForBrowser', 'isForBrowser', 'isForBrowser', 'isForBrowser']],
  ['https://charge.example/public/manual.pdf', ['isForBrowser', 'isForBrowser', 'isForBrowser', 'isForBrowser']],
  ['https://charge.example/public/invite/ab_cd', ['ends', 'ends', 'ends', 'ends']],
  ['https://charge.example/public/share-code', ['ends', 'ends', 'ends', 'ends']],
  ['https://charge.example/PAGE/SETTINGS', ['ends', 'ends', 'ends', 'ends']],
  ['https://charge.example/acceptPartnerInvite/', ['ends', 'ends', 'ends', 'ends']],
  ['https://charge.example/public/password/reset/abc123', ['opens', 'asksForSignIn', 'asksForSignIn', 'ends']],
  ['https://charge.example/?utm_source=mail', ['ends', 'ends', 'ends', 'ends']],
  ['charge.example://nothing/of/ours', ['ends', 'ends', 'ends', 'ends']],
  ['https://elsewhere.example/page/settings', ['ends', 'ends', 'ends', 'ends']],
])('%s, at the sign-in, for a guest who browses, one who charges, and a user', (link, fates) => {
  const readers = ['signedOut', 'guest', 'chargingGuest', 'user'] as const;
  expect(readers.map((reader) => fateOfLink(link, { reader }).fate)).toEqual(fates);
});

test.each(['/page/login-link/x', '/user/loginLink/x', '/public/password/reset/abc123'])(
  '%s doesn’t take the way to stop their car from a guest who charges',
  (link) => {
    expect(fateOfLink(link, { reader: 'chargingGuest', mustStopFirst: true }).fate).toBe('comesTooEarly');
  },
);

test.each([
  ['/page/balance_history', 'ends'],
  ['/page/top_up_packages/1/2', 'ends'],
  ['/page/payment_methods', 'opens'],
])('%s, where the operator has no wallet', (link, fate) => {
  expect(fateOfLink(link, { reader: 'user', lacksWallet: true }).fate).toBe(fate);
});
