// Written by scripts/translations/write_indexes.ts: edit the texts or registrations.json, then run it.
export default {
  message: require('./message.json'),
  login: require('./login.json'),
  profile: require('./profile.json'),
  forgotten: require('./forgotten.json'),
  wallet: require('./wallet.json'),
  duration: require('../cs/duration.json'),
  verify: require('./verify.json'),
  'personal-charging': require('./personal-charging.json'),
  'agile-streets': require('./agile-streets.json'),
  units: require('../bs/units.json'),
  'ble-onboarding': require('./ble-onboarding.json'),
  'ble-installer': require('./ble-installer.json'),
  'optimised-off-peak': require('./optimised-off-peak.json'),
  'add-partner': require('./add-partner.json'),
  'dynamic-optimised': require('./dynamic-optimised.json'),
};
