/*
 * Checks which bands of longitude a map's region asks for, and that records without a usable place
 * give no pin.
 */
import { ClustersService } from './ClustersService';
import { boundariesOf, longitudeBands } from './MapArea';

// 20 degrees around 175 reach from 165 to 185, and the part past 180 goes on from -180 to -175. A
// width of 400 is more than the globe, so it is cut to one full band.
test.each([
  [13, 2, [[12, 14]]],
  [
    175,
    20,
    [
      [165, 180],
      [-180, -175],
    ],
  ],
  [
    -175,
    -340,
    [
      [175, 180],
      [-180, -165],
    ],
  ],
  [50, 400, [[-180, 180]]],
])('a map at %d°, %d° wide, asks for %j', (longitude, longitudeDelta, bands) => {
  expect(longitudeBands(boundariesOf({ latitude: 0, latitudeDelta: 1, longitude, longitudeDelta }))).toEqual(bands);
});

test('a pin without a readable place is skipped', () => {
  // Covers a missing record, a missing text, one without numbers and one with a single number;
  // only the last record has both.
  const pins = [null, { id: 1 }, { id: 2, geo: 'here' }, { id: 3, geo: '52.5' }, { id: 4, geo: '52.5,13.4' }];
  expect(ClustersService.getLocationsAsGeoJsonFeatures(pins as never).map(({ properties }) => properties.id)).toEqual([
    4,
  ]);
});
