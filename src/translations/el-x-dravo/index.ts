// Written by scripts/translations/write_indexes.ts: edit the texts or registrations.json, then run it.
export default {
  register: require('./register.json'),
  profile: require('./profile.json'),
  menu: require('./menu.json'),
  location: require('./location.json'),
  session: require('./session.json'),
  'sessions-history': require('./sessions-history.json'),
  rfids: require('./rfids.json'),
  invoices: require('./invoices.json'),
  reset_password: require('./reset_password.json'),
  personalAssets: require('./personalAssets.json'),
  'personal-charging': require('./personal-charging.json'),
  'get-our-app': require('./get-our-app.json'),
  subscriptionPlans: require('./subscriptionPlans.json'),
  login: require('./login.json'),
};
