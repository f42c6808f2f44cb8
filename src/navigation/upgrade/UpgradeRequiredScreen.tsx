import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useUpgrade } from '@/app/upgrade/useUpgrade';
import { Button, Typography, useTheme } from '@/design_system';
import { linkHandler } from '@/platform/links/linkHandler';

const openStore = async (storeLink: string) => {
  try {
    await linkHandler.open(storeLink);
  } catch (error) {
    console.error('An error occurred opening store url', error);
  }
};

/** The backend no longer serves this version: there is no way on but the store. */
export const UpgradeRequiredScreen = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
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
        <Typography type="h1" role="heading" textAlign="center">
          {t('message:updateRequired.header')}
        </Typography>
        <Typography type="bodyBig" textAlign="center" style={{ marginTop: theme.spacingL }}>
          {t('message:updateRequired.text')}
        </Typography>
        {storeLink && (
          <Button
            type="primary"
            leftIcon="cloud-arrow-up"
            style={{ marginTop: theme.spacingS }}
            onPress={() => void openStore(storeLink)}
          >
            {t('message:updateRequired.update-button-text')}
          </Button>
        )}
      </ScrollView>
    </SafeAreaView>
  );
};
