import { withoutSecrets } from './withoutSecrets';

test.each([
  ['https://maps.example/geocode/json?latlng=52.5,13.4&key=K', 'https://maps.example/geocode/json'],
  [
    'https://a.example/public/profile/verify/email/7/f00?signature=S',
    'https://a.example/public/profile/verify/email/…',
  ],
  ['/page/login-link/C0DE', '/page/login-link/…'],
  ['/public/password/reset/f00', '/public/password/reset/…'],
  ['/signed-in#access_token=T', '/signed-in'],
  ['https://a.example/api/v1/app/sessions/812', 'https://a.example/api/v1/app/sessions/812'],
])('%s is told as %s', (address, told) => {
  expect(withoutSecrets(address)).toBe(told);
});
