// Written by scripts/translations/write_indexes.ts: edit the texts or registrations.json, then run it.
export default {
  message: require('./message.json'),
  login: require('./login.json'),
  register: require('./register.json'),
  profile: require('./profile.json'),
  menu: require('./menu.json'),
  wallet: require('./wallet.json'),
  'sessions-history': require('./sessions-history.json'),
  duration: require('../cs/duration.json'),
  verify: require('./verify.json'),
  'personal-charging': require('./personal-charging.json'),
  'agile-streets': require('./agile-streets.json'),
  electricityTaxReimbursement: require('./electricityTaxReimbursement.json'),
  'ble-installer': require('./ble-installer.json'),
  nav: require('./nav.json'),
};
