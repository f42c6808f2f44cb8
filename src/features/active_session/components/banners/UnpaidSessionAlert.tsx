import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { Alert } from '@/design_system';
import { selectIsAuthenticated } from '@/features/auth/data';
import { PressArea } from '@/shared/press_area/PressArea';

import { isSessionAwaitingStartOfBankTransfer, useGetSessionUnpaidQuery } from '../../data';
import { useOpenSummary } from '../useOpenSummary';
import { useSessionPrice } from '../useSessionPrice';

export const UnpaidSessionAlert = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const session = useGetSessionUnpaidQuery(undefined, { skip: !useAppSelector(selectIsAuthenticated) }).currentData
    ?.session;
  const price = useSessionPrice(session);
  const openSummary = useOpenSummary();
  if (!session || session.isProcessingBankTransfer || isSessionAwaitingStartOfBankTransfer(session)) return null;
  const due = t('session:summary.failed-payment.amount-due', { amount: price(session.amountDue) });
  return (
    <PressArea onPress={() => openSummary(session)} style={style}>
      <Alert
        accessibilityRole="none"
        type="danger"
        title={`${t('session:summary.failed-payment.payment-failed')}${due}`}
      />
    </PressArea>
  );
};
