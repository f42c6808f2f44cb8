import { readLink } from './readLink';

jest.mock('@brand/buildConfiguration', () => ({
  buildConfiguration: { backendConfiguration: { schema: 'https', host: { public: 'charge.example' } } },
}));

const asked = (path: string) => {
  const { link, parameters } = readLink(path) ?? {};
  return link ? [link.screen, parameters && JSON.stringify(parameters)].filter(Boolean).join(' ') : 'nowhere';
};

test.each([
  ['public/cs/qr?evseid=DE*ABC*E1', 'ScanQR {"qrCode":"DE*ABC*E1"}'],
  ['public/cs/XYZ', 'ScanQR {"qrCode":"XYZ"}'],
  ['public/pc/XYZ', 'ScanQR {"qrCode":"XYZ"}'],
  ['public/share-code/AB12/?timestamp=123', 'PersonalChargingRequestAccess {"code":"AB12","timestamp":"123"}'],
  ['public/v/SUMMER-25', 'RedeemVoucher {"voucher":"SUMMER-25"}'],
  ['page/redeem_voucher/SUMMER-25', 'RedeemVoucher {"voucher":"SUMMER-25"}'],
  ['page/redeem_voucher', 'RedeemVoucher {}'],
  ['page/user_profile', 'UserProfile'],
  ['page/payment_methods', 'PaymentMethods'],
  ['page/top_up_packages/12/34', 'TopUpBalance {"packageId":"12","paymentId":"34"}'],
  ['page/top_up_packages', 'TopUpBalance {}'],
  ['page/balance_history', 'MyBalance'],
  ['page/charging_history', 'ChargingHistory'],
  ['page/settings_extra', 'Settings'],
  ['page/terms', 'ViewTermsOfService {}'],
  ['page/terms/7', 'ViewTermsOfService {"termId":"7"}'],
  ['page/charging_session_summary/812', 'SessionSummary {"sessionId":"812"}'],
  ['public/invite/1-A7F3', 'AcceptPartnerInvite {"code":"1-A7F3"}'],
  ['page/login-link/abc', 'PendingLoginLink {"loginCode":"abc"}'],
  [
    'public/profile/verify/email/1-22?a=b',
    'VerifyEmail {"emailLink":"https://charge.example/public/profile/verify/email/1-22?a=b"}',
  ],
  [
    'public/profile/verify/email/?id=1-22',
    'VerifyEmail {"emailLink":"https://charge.example/public/profile/verify/email/?id=1-22"}',
  ],
  ['public/receipts', 'ReceiptPortal {"href":"https://charge.example/public/receipts"}'],
  ['public/password/reset/abc123?x=1', 'ResetPassword {"resetCode":"abc123"}'],
  // Paths of the app's own
  ['settings', 'Settings'],
  ['help', 'Help'],
  [
    'genericWebView/https%253A%252F%252Fexample.org%252Fa?isHtml=true',
    'GenericWebView {"source":"https%3A%2F%2Fexample.org%2Fa"}',
  ],
  ['genericWebView/https%3A%2F%2Fa.org?isHtml=1&isHtml=1&source=x', 'GenericWebView {"source":"https://a.org"}'],
  ['settings?presentationMode=sideways&screen=GenericWebView', 'Settings'],
  [
    'share-code/A?timestamp=1%26code=B&timestamp=2&code=C',
    'PersonalChargingRequestAccess {"code":"A","timestamp":"1&code=B"}',
  ],
  // What was added on the way
  ['public/invite/1-A7F3?utm_source=mail&utm_medium=x', 'AcceptPartnerInvite {"code":"1-A7F3"}'],
  ['public/invite/1-A7F3/#top', 'AcceptPartnerInvite {"code":"1-A7F3"}'],
  ['public/invite/1-A7F3&fbclid=x', 'AcceptPartnerInvite {"code":"1-A7F3"}'],
  ['public/invite/1-A7F3?timestamp=1767225600', 'AcceptPartnerInvite {"code":"1-A7F3"}'],
  ['public/share-code/AB12/?timestamp=123/', 'PersonalChargingRequestAccess {"code":"AB12","timestamp":"123"}'],
  ['public/share-code/AB12/?timestamp=123&fbclid=x', 'PersonalChargingRequestAccess {"code":"AB12","timestamp":"123"}'],
  ['public/share-code/AB12?fbclid=x&timestamp=123', 'PersonalChargingRequestAccess {"code":"AB12","timestamp":"123"}'],
  ['public/cs/qr?utm_source=mail&evseid=DE*ABC*E1&x=1', 'ScanQR {"qrCode":"DE*ABC*E1"}'],
  ['page/terms/?utm_source=mail', 'ViewTermsOfService {}'],
  ['page/top_up_packages?utm_source=mail', 'TopUpBalance {}'],
  ['public/receipts?a=b', 'ReceiptPortal {"href":"https://charge.example/public/receipts?a=b"}'],
])('a link to %s asks for %s', (path, screen) => {
  expect(asked(path)).toBe(screen);
});

test.each([
  '',
  '/',
  '?utm_source=mail',
  'public/share-code',
  'public/invite/ab_cd',
  'public/invite/',
  'public/v/100%',
  'public/password/reset/ABC',
  'PAGE/SETTINGS',
  'nothing/of/ours',
  'genericWebView/javascript%3Aalert(1)',
  'genericWebView/%3Ch1%3EHello%3C%2Fh1%3E?isHtml=true',
  'genericWebView/https%3A%3Ch1%3EHello?isHtml=1&isHtml=1',
  'genericWebView/https%3A%2F%2F%3Ch1%3EHello',
  'receiptPortal/tel%3A110',
  'receiptPortal/https%3A%2F%2Fcharge.example.evil.example%2Fpublic%2Freceipts%2F9',
])('a link to "%s" asks for nothing', (path) => {
  expect(asked(path)).toBe('nowhere');
});
