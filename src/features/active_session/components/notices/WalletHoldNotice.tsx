import { useState } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { PaymentTransaction } from '@/backend_client';
import { Alert, useTheme } from '@/design_system';
import { PayButton, PlatformPayButtonTypes } from '@/features/payments/components/platform_pay/PayButton';
import { useCurrency } from '@/shared/operator_formats/useCurrency';

import { useHoldByWallet } from '../control/useHoldByWallet';

/** For a driver who has closed the wallet's sheet: the session begins only once the wallet holds the amount. */
export const WalletHoldNotice = ({ transaction }: { transaction: PaymentTransaction }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const currency = useCurrency(transaction.currencyId);
  const holdByWallet = useHoldByWallet();
  const [isHeld, setHeld] = useState(false);
  // Hidden at once: the backend hears of it a moment later.
  if (isHeld) return null;
  return (
    <View style={{ gap: theme.spacingS, marginBottom: theme.spacingS }}>
      <Alert type="warning" title={t('pay-for-session:sca-wallet-description')} />
      <PayButton
        buttonType={PlatformPayButtonTypes.Pay}
        onPress={() => void holdByWallet(transaction, currency?.code).then(setHeld)}
      />
    </View>
  );
};
