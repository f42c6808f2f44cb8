/*
 * Holds `appLinkOf` to a table of addresses: links for apps pass unchanged, intent links take on
 * the scheme named in them, and a page's own addresses give undefined.
 */
import { appLinkOf } from './appLinkOf';

/**
 * Follows the scheme in the intent rows; a rewritten link no longer contains it.
 */
const PACKAGE = 'package=example.bank;end';

test.each([
  ['demobank://confirm?id=1#now', 'demobank://confirm?id=1#now'],
  ['tel:+4930123', 'tel:+4930123'],
  [`intent://confirm?id=1#Intent;scheme=demobank;${PACKAGE}`, 'demobank://confirm?id=1'],
  [`intent://bank.example/confirm#Intent;action=VIEW;scheme=https;${PACKAGE}`, 'https://bank.example/confirm'],
  // No app takes this form as it stands.
  [`intent:alert(1)#Intent;scheme=javascript;${PACKAGE}`, `intent:alert(1)#Intent;scheme=javascript;${PACKAGE}`],
  ...['https://bank.example/', 'about:srcdoc', 'JavaScript:alert(1)', 'data:text/html,1', 'blob:https://bank.example/1']
    .concat('file:///data/user/0/token', 'content://media/1')
    .map((address) => [address, undefined]),
])('%s is for an app by %s', (address, link) => {
  // The mapped rows widen the address's type to include undefined, hence `String`.
  expect(appLinkOf(String(address))).toBe(link);
});
