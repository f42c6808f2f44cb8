// Written by scripts/translations/write_indexes.ts: edit the texts or registrations.json, then run it.
export default {
  menu: require('./menu.json'),
  nav: require('./nav.json'),
};
