import { unbroken } from './unbroken';

test.each([
  ['across the 180th meridian', [170, -175, -170, 175, 170], [170, 185, 190, 175, 170]],
  ['round the pole', [-180, -60, 60, 179, -180], [-180, -60, 60, 179, 180, 180, -180, -180]],
])('a coast %s never jumps across the world', (_, given, drawn) => {
  expect(unbroken(given.map((longitude) => [longitude, -70])).map(([longitude]) => longitude)).toEqual(drawn);
});
