import { withoutSecrets } from './withoutSecrets';

test.each([
  ['https://maps.example/geocode/json?latlng=52.5,13.4&key=K', 'https://maps.example/geocode/json'],
  [
    'https://a.example/public/profile/verify/email/7/f00?signature=S',
    'https://a.example/public/profile/verify/email/…',
  ],
  ['/page/login-link/C0DE', '/page/login-link/…'],
  ['/public/password/reset/f00', '/public/password/reset/…'],
  ['/user/loginLink/C0DE', '/user/loginLink/…'],
  ['/verifyEmail/https%3A%2F%2Fa.example%3Fsignature%3DS', '/verifyEmail/…'],
  ['/public/invite/1-A7F3', '/public/invite/…'],
  ['/page/redeem_voucher/GIFT', '/page/redeem_voucher/…'],
  ['/signed-in#access_token=T', '/signed-in'],
  ['https://a.example/api/v1/app/sessions/812', 'https://a.example/api/v1/app/sessions/812'],
])('%s is told as %s', (address, told) => {
  expect(withoutSecrets(address)).toBe(told);
});
