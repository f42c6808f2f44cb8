// Written by scripts/translations/write_indexes.ts: edit the texts or registrations.json, then run it.
export default {
  personalAssets: require('./personalAssets.json'),
  subscriptionPlans: require('./subscriptionPlans.json'),
  session: require('./session.json'),
};
