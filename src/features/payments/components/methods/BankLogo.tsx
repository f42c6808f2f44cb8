/*
 * Draws the bank's logo from the payment settings and makes it pressable when there is a page to
 * open.
 */
import { Image, View } from 'react-native';

import { toServerLanguage } from '@/app/localisation/languageTags';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useTheme } from '@/design_system';
import { openURL } from '@/platform/links/openURL';
import { PressArea } from '@/shared/press_area/PressArea';

import { usePaymentMethods } from '../../data/methods/usePaymentMethods';

/** The logo of the operator's bank, which opens the bank's page in the user's language. */
export const BankLogo = () => {
  const { language } = useTranslation();
  const { theme } = useTheme();
  const { bankLogoUrl, bankLogoLinks } = usePaymentMethods().paymentSettings ?? {};
  // Comes after the hooks, which must run in the same order on each render.
  if (!bankLogoUrl) return null;

  const pages: Partial<Record<string, string>> = bankLogoLinks ?? {};
  // A language without its own page gets the English one. If that is missing too, the logo is
  // shown without a press area.
  const page = pages[toServerLanguage(language)] ?? pages.en;
  const logo = (
    <Image
      source={{ uri: bankLogoUrl }}
      resizeMode="contain"
      style={{ width: '100%', aspectRatio: 3, borderRadius: theme.roundnessBorderRadius }}
    />
  );
  // A page that can't be opened is ignored, as the logo is no needed step.
  return (
    <View style={{ paddingHorizontal: theme.spacingM, marginBottom: theme.spacingXXS }}>
      {page ? (
        <PressArea aria-label={page} onPress={() => void openURL(page).catch(() => {})}>
          {logo}
        </PressArea>
      ) : (
        logo
      )}
    </View>
  );
};
