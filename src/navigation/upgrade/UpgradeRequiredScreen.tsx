/*
 * Fills the screen with a notice that an update is required and, where there is a way to get it, a
 * button. In a browser the button restarts the app; elsewhere it opens the store link that
 * `useUpgrade` gives. The texts come from the translations, and the content scrolls when it
 * outgrows the window.
 */
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useUpgrade } from '@/app/upgrade/useUpgrade';
import { Button, Typography, useTheme } from '@/design_system';
import { operatingSystem } from '@/platform/device/operatingSystem';
import { linkHandler } from '@/platform/links/linkHandler';
import { restartApp } from '@/platform/restart/restartApp';

/**
 * A failure is logged and goes no further: the button doesn't wait for this promise, so a
 * rejection would go unhandled.
 */
const openStore = async (storeLink: string) => {
  try {
    await linkHandler.open(storeLink);
  } catch (error) {
    console.error('An error occurred opening store url', error);
  }
};

/** In a browser, loading the page anew brings the new version. */
const isInBrowser = operatingSystem === 'web';

/** The backend no longer serves this version: the user has to get the next one. */
export const UpgradeRequiredScreen = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // Without a link a phone shows the notice alone, as a press would have nothing to open. A
  // browser gets the button either way and ignores the link.
  const { storeLink } = useUpgrade();
  return (
    <SafeAreaView style={{ flex: 1, backgroundColor: theme.colorBase }}>
      <ScrollView
        contentContainerStyle={{
          flexGrow: 1,
          alignItems: 'center',
          justifyContent: 'center',
          padding: theme.spacingM,
        }}
      >
        <Typography type="h1" heading={1} textAlign="center">
          {t('message:updateRequired.header')}
        </Typography>
        <Typography type="bodyBig" textAlign="center" style={{ marginTop: theme.spacingL }}>
          {t('message:updateRequired.text')}
        </Typography>
        {(storeLink || isInBrowser) && (
          <Button
            type="primary"
            leftIcon="cloud-arrow-up"
            style={{ marginTop: theme.spacingS }}
            onPress={() => (isInBrowser ? restartApp() : storeLink && void openStore(storeLink))}
          >
            {t('message:updateRequired.update-button-text')}
          </Button>
        )}
      </ScrollView>
    </SafeAreaView>
  );
};
