import type { Translate } from '@/app/localisation/texts';
import type { useTheme } from '@/design_system';
import { systemFont } from '@/design_system/fonts/systemFont';
import type { CardSheetSettings } from '@/platform/payment_sheet/types';

type Look = Pick<CardSheetSettings, 'style' | 'primaryButtonLabel' | 'appearance'>;

/** The processor's sheet in the app's own colours. */
export const createPaymentSheetConfig = (theme: ReturnType<typeof useTheme>['theme'], t: Translate): Look => ({
  style: theme.theme === 'DARK' ? 'alwaysDark' : 'alwaysLight',
  primaryButtonLabel: t('payment_methods:save'),
  appearance: {
    colors: {
      primary: theme.colorPrimary,
      primaryText: theme.colorTextNormal,
      componentText: theme.colorTextNormal,
      icon: theme.colorTextNormal,
      background: theme.color1,
      componentBackground: theme.color2,
      componentBorder: theme.color2,
      componentDivider: theme.color3,
      secondaryText: theme.colorTextMuted,
      placeholderText: theme.colorTextMuted,
      error: theme.colorDanger,
    },
    primaryButton: {
      colors: {
        background: theme.colorPrimary,
        text: theme.colorTextOnPrimary,
        successBackgroundColor: theme.colorSuccess,
      },
      shapes: { borderRadius: 20, height: theme.componentSizeL },
      font: systemFont(),
    },
  },
});
