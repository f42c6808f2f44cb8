// Written by scripts/translations/write_indexes.ts: edit the texts or registrations.json, then run it.
export default {
  login: require('./login.json'),
  settings: require('./settings.json'),
  session: require('./session.json'),
  rfids: require('./rfids.json'),
  'top-up-package': require('./top-up-package.json'),
  sso: require('./sso.json'),
  register: require('./register.json'),
  verify: require('./verify.json'),
  'accept-terms-of-use': require('./accept-terms-of-use.json'),
  'connection-error': require('./connection-error.json'),
  'bank-transfer': require('./bank-transfer.json'),
};
