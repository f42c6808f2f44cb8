/*
 * Checks that the e-mail and country join the page's own query and stay before its fragment, that
 * "+" is encoded, and that an undefined country adds nothing.
 */
import { externalSignUpAddress } from './externalSignUpAddress';

test.each([
  ['https://join.charge.demo/', 'DE', 'https://join.charge.demo/?email=anna%2B1%40charge.demo&operatorCountry=DE'],
  [
    'https://join.charge.demo/?from=app#new',
    undefined,
    'https://join.charge.demo/?from=app&email=anna%2B1%40charge.demo#new',
  ],
])('%s for country %s', (page, country, address) => {
  expect(externalSignUpAddress(page, 'anna+1@charge.demo', country)).toBe(address);
});
