import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { SessionId } from '@/backend_client';
import { Item, Typography, useTheme } from '@/design_system';
import { SessionSummaryTestIds } from '@/features/locations/components/testIds';
import { BALANCE } from '@/features/payments/data/methods/waysToPay';
import { ChevronLink } from '@/shared/chevron/ChevronLink';

import type { SessionPaymentData } from '../../data/summary/getSessionPaymentData';
import { paymentDataImage } from './paymentDataImage';

interface Props {
  sessionId: SessionId;
  amount: string;
  paymentData: SessionPaymentData | undefined;
}

export const ChangePaymentMethodItem = ({ sessionId, amount, paymentData }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const change = () => navigation.navigate('ChangeSessionPaymentMethod', { sessionId });
  return (
    <Item
      size="L"
      reverseTitle
      repeatsItsButton
      title={paymentData?.name}
      description={t(
        paymentData?.type === BALANCE
          ? 'session:start.payment-method-balance-label'
          : 'session:start.payment-method-label',
      )}
      leftElement={paymentDataImage(paymentData)}
      rightElement={
        <View style={{ alignItems: 'flex-end' }}>
          <Typography type="h1" testID={SessionSummaryTestIds.SessionCost}>
            {amount}
          </Typography>
          <ChevronLink
            size="M"
            title={t('session:summary.button-change-payment-method')}
            onPress={change}
            // The button is high enough to be pressed easily, but must not push the amount out of the row.
            style={{ alignSelf: 'flex-end', marginVertical: -theme.spacingXS }}
          />
        </View>
      }
      onPress={change}
    />
  );
};
