// Written by scripts/translations/write_indexes.ts: edit the texts or registrations.json, then run it.
export default {
  scanqr: require('./scanqr.json'),
  'info-center': require('./info-center.json'),
  session: require('./session.json'),
  personalAssets: require('./personalAssets.json'),
  subscriptionPlans: require('./subscriptionPlans.json'),
  profile: require('./profile.json'),
  payment_methods: require('./payment_methods.json'),
};
