import { fateOfLink } from './fateOfLink';
import { mainLinks } from './mainLinks';
import { signInLinks } from './signInLinks';

jest.mock('@brand/buildConfiguration', () => ({
  buildConfiguration: { backendConfiguration: { schema: 'https', host: { public: 'charge.example' } } },
}));

const atSignIn = signInLinks('Login');
const nobody = { isAuthenticated: false, isAdHoc: false };
const charging = { isAuthenticated: false, isAdHoc: true };
const walletless = { isAuthenticated: true, isAdHoc: false, lacksWallet: true };
const user = { isAuthenticated: true, isAdHoc: false };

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
  ['/user/loginLink/x', ['waits', 'opens', 'opens', 'ends']],
  ['//user//loginLink/x/?a=b', ['waits', 'opens', 'opens', 'ends']],
  ['/nothing/of/ours', ['ends', 'ends', 'ends', 'ends']],
  ['/?utm_source=mail', ['ends', 'ends', 'ends', 'ends']],
  ['https://charge.example/documents/manual.pdf', ['isForBrowser', 'isForBrowser', 'isForBrowser', 'isForBrowser']],
  ['https://charge.example/?utm_source=mail', ['ends', 'ends', 'ends', 'ends']],
  ['charge.example://nothing/of/ours', ['ends', 'ends', 'ends', 'ends']],
  ['https://elsewhere.example/page/settings', ['ends', 'ends', 'ends', 'ends']],
])('%s, at the sign-in, for a guest who browses, one who charges, and a user', (link, fates) => {
  const met = [
    fateOfLink(link, atSignIn, nobody),
    fateOfLink(link, mainLinks, nobody),
    fateOfLink(link, mainLinks, charging),
    fateOfLink(link, mainLinks, user),
  ];
  expect(met.map(({ fate }) => fate)).toEqual(fates);
});

test.each(['/page/login-link/x', '/user/loginLink/x', '/public/password/reset/abc123'])(
  '%s doesn’t take the way to stop their car from a guest who charges',
  (link) => {
    expect(fateOfLink(link, mainLinks, { ...charging, mustStopFirst: true }).fate).toBe('comesTooEarly');
  },
);

test.each([
  ['/page/balance_history', 'ends'],
  ['/page/top_up_packages/1/2', 'ends'],
  ['/page/payment_methods', 'opens'],
])('%s, where the operator has no wallet', (link, fate) => {
  expect(fateOfLink(link, mainLinks, walletless).fate).toBe(fate);
});
