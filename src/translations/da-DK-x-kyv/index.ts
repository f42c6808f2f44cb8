// Written by scripts/translations/write_indexes.ts: edit the texts or registrations.json, then run it.
export default {
  subscriptionPlans: require('./subscriptionPlans.json'),
  personalAssets: require('./personalAssets.json'),
};
