import { useEffect } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';

import { thisApp } from '@/app/backend/thisApp';
import { useTranslation } from '@/app/localisation/useTranslation';
import { usePushNotifications } from '@/app/push_notifications/usePushNotifications';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { Button, Typography, useTheme } from '@/design_system';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { useKeyboardListener } from '@/shared/keyboard_avoiding/useKeyboardListener';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { ChargerIdEntry } from './ChargerIdEntry';
import { RegisterRfIdStep } from './RegisterRfIdStep';
import { RfIdSetupInstructionsTestIds } from './RfIdSetupInstructionsTestIds';

/** Tells how a card is read at a charger, and has the user name that charger. */
export const RfIdSetupInstructionsContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const isTyped = Boolean(useSettings().features?.qrScanner?.isQRScannerDisabled);
  const { animatedViewStyle } = useKeyboardListener({ paddingHeight: isTyped ? 270 : 0, animationDuration: 180 });
  const { requestPermission } = usePushNotifications();
  useEffect(() => void requestPermission(), [requestPermission]);

  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1, overflow: 'hidden' }}>
      <Animated.View style={[{ flex: 1 }, animatedViewStyle]}>
        <ScreenContainerScrollView style={{ justifyContent: 'space-between', gap: theme.spacingM }}>
          <View style={{ gap: theme.spacingS }}>
            <Typography>{t('rfids:register-info', { appName: thisApp.name })}</Typography>
            <RegisterRfIdStep step={isTyped ? '1-no-qr' : '1'} />
            <RegisterRfIdStep step="2" />
            <RegisterRfIdStep step="3" showSeparator={false} />
          </View>
          {isTyped ? (
            <ChargerIdEntry />
          ) : (
            <Button
              onPress={() => navigation.navigate('ScanQR', { onSuccessNavToScreen: 'ReadRfIdTag' })}
              testID={RfIdSetupInstructionsTestIds.scanQrButton}
            >
              {t('rfids:scan-qr-code-button')}
            </Button>
          )}
        </ScreenContainerScrollView>
      </Animated.View>
    </SafeAreaView>
  );
};
