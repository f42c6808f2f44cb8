/*
 * Warns of a session whose payment has failed, with the amount due, and opens its summary when
 * pressed. Nothing shows while a bank transfer is being processed or still has to be started.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert } from '@/design_system';
import { PressArea } from '@/shared/press_area/PressArea';

import { useMayHaveSessions } from '../../data/ongoing/useMayHaveSessions';
import { isSessionAwaitingStartOfBankTransfer } from '../../data/rules/sessionRules';
import { useGetSessionUnpaidQuery } from '../../data/SessionEndpoints';
import { useOpenSummary } from '../useOpenSummary';
import { useSessionPrice } from '../useSessionPrice';

export const UnpaidSessionAlert = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  // currentData is undefined while the query is skipped, so the alert goes away once
  // useMayHaveSessions turns false.
  const session = useGetSessionUnpaidQuery(undefined, { skip: !useMayHaveSessions() }).currentData?.session;
  const price = useSessionPrice(session);
  const openSummary = useOpenSummary();
  // The hooks have to run before this return, and the amount below needs the session that it makes
  // certain.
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
