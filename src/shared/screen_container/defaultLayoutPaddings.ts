import type { Theme } from '@/design_system/types/Theme';

/** Around the content of every screen. */
export const defaultLayoutPaddings = ({ spacingS, spacingM }: Theme) => ({
  paddingHorizontal: spacingS,
  paddingTop: spacingS,
  paddingBottom: spacingM,
});
