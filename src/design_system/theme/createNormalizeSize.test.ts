/*
 * Checks the fitting of sizes in five windows: the design's own on both systems, a larger Android
 * phone, a tablet where the upper limit holds, and a small phone where the lower limit holds for
 * spacings.
 */
import { createNormalizeSize, type DeviceWindow } from './createNormalizeSize';

const TEXTS = [20, 16, 14, 12, 10, 8];
const SPACINGS = [4, 8, 16, 32, 64, 14, 20, 32, 44];

const iOS = { isAndroid: false };
const android = { isAndroid: true };

// In the third row, text of 20 scales to 21.97, snaps to 58 device pixels or 22.1 points, rounds
// to 22 and loses 1 on Android.
test.each<[DeviceWindow, texts: number[], spacings: number[]]>([
  [{ width: 375, height: 812, pixelRatio: 3, ...iOS }, TEXTS, SPACINGS],
  [{ width: 375, height: 812, pixelRatio: 3, ...android }, [19, 15, 13, 11, 9, 7], [3, 7, 15, 31, 63, 13, 19, 31, 43]],
  [
    { width: 412, height: 915, pixelRatio: 2.625, ...android },
    [21, 17, 14, 12, 10, 8],
    [4, 8, 17, 35, 71, 15, 21, 35, 49],
  ],
  [{ width: 768, height: 1024, pixelRatio: 2, ...iOS }, [25, 20, 18, 15, 13, 10], [5, 10, 20, 40, 80, 18, 25, 40, 55]],
  [{ width: 320, height: 568, pixelRatio: 2, ...iOS }, [17, 14, 12, 10, 9, 7], [4, 7, 15, 29, 58, 13, 18, 29, 40]],
])('in a window of $width × $height', (window, texts, spacings) => {
  const normalizeSize = createNormalizeSize(window);
  expect(TEXTS.map((size) => normalizeSize(size))).toEqual(texts);
  expect(SPACINGS.map((size) => normalizeSize(size, true))).toEqual(spacings);
});
