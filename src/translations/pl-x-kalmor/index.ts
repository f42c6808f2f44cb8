// Written by scripts/translations/write_indexes.ts: edit the texts or registrations.json, then run it.
export default {
  login: require('./login.json'),
  profile: require('./profile.json'),
  menu: require('./menu.json'),
  location: require('./location.json'),
  rfids: require('./rfids.json'),
  'top-up-package': require('./top-up-package.json'),
  subscriptionPlans: require('./subscriptionPlans.json'),
  electricityTaxReimbursement: require('./electricityTaxReimbursement.json'),
};
