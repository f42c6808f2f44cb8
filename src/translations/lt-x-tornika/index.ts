// Written by scripts/translations/write_indexes.ts: edit the texts or registrations.json, then run it.
export default {
  message: require('./message.json'),
  login: require('./login.json'),
  payment_methods: require('./payment_methods.json'),
  menu: require('./menu.json'),
  location: require('./location.json'),
  verify: require('./verify.json'),
  'top-up-package': require('./top-up-package.json'),
  electricityTaxReimbursement: require('./electricityTaxReimbursement.json'),
  'dynamic-optimised': require('./dynamic-optimised.json'),
};
