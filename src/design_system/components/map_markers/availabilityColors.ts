import type { BrandConfiguration } from '@/app/brand/BrandRecord';

import type { ThemeColors } from '../../types/Theme';

/** The theme's colours, unless a brand that keeps its old styles has its own. */
export const availabilityColors = (
  theme: Pick<ThemeColors, 'colorSuccess' | 'colorTextMuted' | 'colorDanger'>,
  { useLegacyStyles: hasOwnColors, style }: Pick<BrandConfiguration, 'useLegacyStyles'> & Partial<BrandConfiguration>,
) => {
  const own = hasOwnColors ? style : undefined;
  return {
    available: own?.themeEvseAvailableColor ?? theme.colorSuccess,
    unknown: own?.themeEvseUnknownColor ?? theme.colorTextMuted,
    inUse: own?.themeEvseInUseColor ?? theme.colorDanger,
  };
};
