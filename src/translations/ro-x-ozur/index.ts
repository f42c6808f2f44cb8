// Written by scripts/translations/write_indexes.ts: edit the texts or registrations.json, then run it.
export default {
  message: require('./message.json'),
  payment_methods: require('./payment_methods.json'),
  session: require('./session.json'),
  'top-up-package': require('./top-up-package.json'),
  personalAssets: require('./personalAssets.json'),
  'personal-charging': require('./personal-charging.json'),
  subscriptionPlans: require('./subscriptionPlans.json'),
  'terms-change': require('./terms-change.json'),
  electricityTaxReimbursement: require('./electricityTaxReimbursement.json'),
  common: require('./common.json'),
  'bank-transfer': require('./bank-transfer.json'),
};
