// Written by scripts/translations/write_indexes.ts: edit the texts or registrations.json, then run it.
export default {
  session: require('./session.json'),
  'get-our-app': require('./get-our-app.json'),
  personalAssets: require('./personalAssets.json'),
  favorites: require('./favorites.json'),
};
