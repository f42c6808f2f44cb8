/*
 * Opens a receipt's address when the screen appears, when the address changes and when the button
 * is pressed. All three go through `open`, which does nothing if the address is missing or isn't
 * one of the web.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { isWebAddress } from '@/app/routes/isWebAddress';
import { Button, Typography, useTheme } from '@/design_system';
import { openInBrowser } from '@/platform/links/openInBrowser';
import { openURL } from '@/platform/links/openURL';

import { defaultLayoutPaddings } from '../screen_container/defaultLayoutPaddings';

/** The browser shows the receipts; this screen is what the user finds on coming back. */
export const ReceiptPortalContainer = ({ href }: { href?: string }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const open = () => {
    // When the browser can't be opened, `openURL` is the second try. If that fails too, nothing is
    // reported and the button remains.
    if (href && isWebAddress(href)) openInBrowser(href).catch(() => openURL(href).catch(() => {}));
  };
  // `open` is new at each render. As an effect event it needn't be a dependency, so only a new
  // `href` opens the browser by itself.
  const openAtFirst = useEffectEvent(open);
  useEffect(() => openAtFirst(), [href]);

  return (
    <View
      style={[
        defaultLayoutPaddings(theme),
        { flex: 1, justifyContent: 'center', alignItems: 'center', backgroundColor: theme.colorBase },
      ]}
    >
      <Typography textAlign="center" style={{ marginBottom: theme.spacingS }}>
        {t('session:summary.receipt-portal.opened')}
      </Typography>
      <Button onPress={open}>{t('session:summary.receipt-portal.open-in-browser')}</Button>
    </View>
  );
};
