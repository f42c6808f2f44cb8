import { t } from '@/app/localisation/texts';

import { invitationMessage } from './invitationMessage';

const JOINED = 'You have accepted to join the corporate account of Spree';
const BILL = 'can bill your charging fees to the corporate account of Spree';
const ACCESS = 'have access to the private charge points of Spree';

test.each([
  [false, false, JOINED],
  [true, false, `${JOINED} .\n\nNow you ${BILL}`],
  [false, true, `${JOINED} .\n\nNow you ${ACCESS}`],
  [true, true, `${JOINED} .\n\nNow you ${BILL} and ${ACCESS}`],
])('corporate billing %s, private chargers %s', (allowCorporate, allowPrivate, message) => {
  expect(invitationMessage({ partnerName: 'Spree', allowCorporate, allowPrivate }, t)).toBe(message);
});
