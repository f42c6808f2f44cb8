// Written by scripts/translations/write_indexes.ts: edit the texts or registrations.json, then run it.
export default {
  menu: require('./menu.json'),
  session: require('./session.json'),
  wallet: require('./wallet.json'),
  'sessions-history': require('./sessions-history.json'),
  redeem: require('./redeem.json'),
  profile: require('./profile.json'),
  favorites: require('./favorites.json'),
};
