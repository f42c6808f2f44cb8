// Written by scripts/translations/write_indexes.ts: edit the texts or registrations.json, then run it.
export default {
  profile: require('./profile.json'),
  electricityTaxReimbursement: require('./electricityTaxReimbursement.json'),
  'personal-charging': require('./personal-charging.json'),
};
