import type { getStateFromPath } from '@react-navigation/core';

import type { LinkTable } from './LinkTable';
import { mainLinks } from './mainLinks';
import { signInLinks } from './signInLinks';
import { stateOfPath } from './stateOfPath';

jest.mock('@brand/buildConfiguration', () => ({
  buildConfiguration: { backendConfiguration: { schema: 'https', host: { public: 'charge.example' } } },
}));

type State = ReturnType<typeof getStateFromPath>;

/** "HomeDrawer[HomeTabs] > Settings": what lies below a screen stands in brackets. */
const describeState = (state: State): string => {
  const route = state?.routes.at(-1);
  if (!state || !route) return '';
  const below = state.routes.slice(0, -1).map(({ name }) => `[${name}] `);
  const params = route.params ? ` ${JSON.stringify(route.params)}` : '';
  const inner = describeState(route.state);
  return below.join('') + route.name + params + (inner && ` > ${inner}`);
};

const lead = (path: string, table: LinkTable) => describeState(stateOfPath(path, table)) || 'nowhere';

test.each([
  ['public/cs/qr?evseid=DE*ABC*E1', 'HomeTabs > ScanQRStack > ScanQR {"qrCode":"DE*ABC*E1"}'],
  ['public/cs/XYZ', 'HomeTabs > ScanQRStack > ScanQR {"qrCode":"XYZ"}'],
  ['public/pc/XYZ', 'HomeTabs > ScanQRStack > ScanQR {"qrCode":"XYZ"}'],
  [
    'public/share-code/AB12/?timestamp=123',
    '[HomeTabs] PersonalChargingRequestAccess {"code":"AB12","timestamp":"123"}',
  ],
  ['public/v/SUMMER-25', '[HomeTabs] RedeemVoucher {"voucher":"SUMMER-25"}'],
  ['page/redeem_voucher/SUMMER-25', '[HomeTabs] RedeemVoucher {"voucher":"SUMMER-25"}'],
  ['page/redeem_voucher', '[HomeTabs] RedeemVoucher {}'],
  ['page/user_profile', '[HomeTabs] UserStack > UserProfile'],
  ['page/payment_methods', '[HomeTabs] PaymentsStack > PaymentMethods'],
  [
    'page/top_up_packages/12/34',
    '[HomeTabs] MyBalanceStack > [MyBalance] TopUpBalance {"packageId":"12","paymentId":"34"}',
  ],
  ['page/top_up_packages', '[HomeTabs] MyBalanceStack > [MyBalance] TopUpBalance {}'],
  ['page/balance_history', '[HomeTabs] MyBalanceStack > MyBalance'],
  ['page/charging_history', '[HomeTabs] ChargingHistoryStack > ChargingHistory'],
  ['page/settings_extra', '[HomeTabs] Settings'],
  ['page/terms', '[HomeTabs] ViewTermsOfServiceStack > ViewTermsOfService {}'],
  ['page/terms/7', '[HomeTabs] ViewTermsOfServiceStack > ViewTermsOfService {"termId":"7"}'],
  [
    'page/charging_session_summary/812',
    '[HomeTabs] ChargingHistoryStack > [ChargingHistory] SessionSummary {"sessionId":"812"}',
  ],
  ['public/invite/1-A7F3', '[HomeTabs] AcceptPartnerInvite {"code":"1-A7F3"}'],
  ['page/login-link/abc', '[HomeTabs] UserStack > [UserProfile] PendingLoginLink {"loginCode":"abc"}'],
  [
    'public/profile/verify/email/1-22?a=b',
    '[HomeTabs] VerifyEmail {"emailLink":"https://charge.example/public/profile/verify/email/1-22?a=b"}',
  ],
  ['public/receipts', '[HomeTabs] ReceiptPortal {"href":"https://charge.example/public/receipts"}'],
  // Paths of the app's own
  ['settings', '[HomeTabs] Settings'],
  ['help', 'HomeTabs > Help'],
  [
    'genericWebView/https%253A%252F%252Fexample.org%252Fa?isHtml=true',
    '[HomeTabs] GenericWebView {"source":"https%3A%2F%2Fexample.org%2Fa"}',
  ],
  [
    'genericWebView/https%3A%2F%2Fa.org?isHtml=1&isHtml=1&source=x',
    '[HomeTabs] GenericWebView {"source":"https://a.org"}',
  ],
  ['settings?presentationMode=sideways&screen=GenericWebView', '[HomeTabs] Settings'],
  [
    'share-code/A?timestamp=1%26code=B&timestamp=2&code=C',
    '[HomeTabs] PersonalChargingRequestAccess {"code":"A","timestamp":"1&code=B"}',
  ],
])('a link to %s leads the user to %s', (path, place) => {
  expect(lead(path, mainLinks)).toBe(`HomeDrawer > ${place}`);
});

test.each([
  ['page/login-link/abc', 'PendingLoginLink {"loginCode":"abc"}'],
  ['public/password/reset/abc123?x=1', 'ResetPassword {"resetCode":"abc123"}'],
  ['public/receipts/9', 'ReceiptPortal {"href":"https://charge.example/public/receipts/9"}'],
])('a link to %s leads who is signed out to %s', (path, place) => {
  expect(lead(path, signInLinks('Login'))).toBe(`AuthDrawer > [Login] ${place}`);
});

test.each([
  '',
  '/',
  '?utm_source=mail',
  'public/share-code',
  'public/invite/ab_cd',
  'public/password/reset/abc123',
  'nothing/of/ours',
  'genericWebView/javascript%3Aalert(1)',
  'genericWebView/%3Ch1%3EHello%3C%2Fh1%3E?isHtml=true',
  'genericWebView/https%3A%3Ch1%3EHello?isHtml=1&isHtml=1',
  'genericWebView/https%3A%2F%2F%3Ch1%3EHello',
  'receiptPortal/tel%3A110',
  'receiptPortal/https%3A%2F%2Fcharge.example.evil.example%2Fpublic%2Freceipts%2F9',
])('a link to "%s" leads the user nowhere', (path) => {
  expect(lead(path, mainLinks)).toBe('nowhere');
});

test.each(['', 'public/cs/XYZ', 'public/password/reset/ABC', 'settings'])(
  'a link to "%s" leads who is signed out nowhere',
  (path) => {
    expect(lead(path, signInLinks('Login'))).toBe('nowhere');
  },
);
