const { posix } = require('node:path');
const { FEATURE_ORDER, ROOMS } = require('./rooms');

const holds = (folder, steps) => folder.split('/').every((name, index) => name === '*' || name === steps[index]);

/** The part of `src` in which files import each other by relative paths: a feature, or one of the other folders. */
const placeOf = (file) => {
  const steps = file.split('/').slice(1);
  const feature = steps[0] === 'features' ? steps[1] : undefined;
  const room = ROOMS.find(({ folders }) => folders.some((folder) => holds(folder, steps)));
  return { room, feature, wing: feature ?? steps[0] };
};

const fileMeant = (file, name) =>
  name.startsWith('@/') ? posix.join('src', name.slice('@/'.length)) : posix.join(posix.dirname(file), name);

/**
 * Why `file`, a path from the project's root, may not import `name`; nothing when it may.
 * @type {(file: string, name: string) => string | undefined}
 */
const wrongDoor = (file, name) => {
  const isRelative = name.startsWith('.');
  if (!isRelative && !name.startsWith('@/')) return undefined;
  const target = fileMeant(file, name);
  if (!target.startsWith('src/')) return /\.test\.tsx?$/.test(file) ? undefined : 'only tests reach outside src';

  if (/\/data(\/index)?$/.test(target)) return 'import the file meant: an index brings its whole folder along';

  const [from, to] = [placeOf(file), placeOf(target)];
  if (!from.room || !to.room) return `${from.room ? target : file} lies in no room`;
  const isAtHome = from.wing === to.wing;
  if (isRelative && !isAtHome && to.wing !== 'translations') return 'enter another room by its name, @/…';
  if (isAtHome && from.room === to.room) return undefined;
  if (!from.room.imports.includes(to.room.name)) return `"${from.room.name}" may not import "${to.room.name}"`;

  if (to.room.name !== 'components' || !from.feature || isAtHome) return undefined;
  const place = FEATURE_ORDER.indexOf(to.feature);
  const isEarlier = place >= 0 && place < FEATURE_ORDER.indexOf(from.feature);
  return isEarlier ? undefined : `${from.feature} shows only the features before it, and ${to.feature} is none`;
};

module.exports = { wrongDoor };
