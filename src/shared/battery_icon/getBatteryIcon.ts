import type { GlyphName } from '@/design_system/glyphs/glyphs';

/** For a car's state of charge in per cent. */
export const getBatteryIcon = (stateOfCharge: number): GlyphName => {
  if (stateOfCharge >= 92) return 'battery-full';
  if (stateOfCharge >= 70) return 'battery-high';
  if (stateOfCharge >= 40) return 'battery-medium';
  return stateOfCharge > 2 ? 'battery-low' : 'battery-empty';
};
