// Written by scripts/translations/write_indexes.ts: edit the texts or registrations.json, then run it.
export default {
  session: require('./session.json'),
  'external-top-up': require('./external-top-up.json'),
};
