// Written by scripts/translations/write_indexes.ts: edit the texts or registrations.json, then run it.
export default {
  message: require('./message.json'),
  login: require('./login.json'),
  menu: require('./menu.json'),
  location: require('./location.json'),
  wallet: require('./wallet.json'),
  redeem: require('./redeem.json'),
  'personal-charging': require('./personal-charging.json'),
  'agile-streets': require('./agile-streets.json'),
  'terms-change': require('./terms-change.json'),
  nav: require('./nav.json'),
  'optimised-off-peak': require('./optimised-off-peak.json'),
};
