export interface DeviceWindow {
  /** In points. */
  width: number;
  height: number;
  /** Device pixels per point. */
  pixelRatio: number;
  isAndroid: boolean;
}

export type NormalizeSize = (size: number, vertical?: boolean) => number;

const DESIGN_WIDTH = 375;
const DESIGN_HEIGHT = 812;
const MOST = 1.25;

/** Makes the function that fits a size of the design to one device's window. */
export const createNormalizeSize =
  ({ width, height, pixelRatio, isAndroid }: DeviceWindow): NormalizeSize =>
  (size, vertical = false) => {
    const scaled = size * (vertical ? height / DESIGN_HEIGHT : width / DESIGN_WIDTH);
    const least = size * (vertical ? 0.9 : 0.85);
    const clamped = Math.min(size * MOST, Math.max(least, scaled));
    const onPixelGrid = Math.round(clamped * pixelRatio) / pixelRatio;
    return Math.round(onPixelGrid) - (isAndroid ? 1 : 0);
  };
