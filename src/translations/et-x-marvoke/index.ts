// Written by scripts/translations/write_indexes.ts: edit the texts or registrations.json, then run it.
export default {
  register: require('./register.json'),
  menu: require('./menu.json'),
  verify: require('./verify.json'),
  'personal-charging': require('./personal-charging.json'),
  subscriptionPlans: require('./subscriptionPlans.json'),
  'ble-installer': require('./ble-installer.json'),
  'bank-transfer': require('./bank-transfer.json'),
};
