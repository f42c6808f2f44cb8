import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeave } from '@/app/routes/useLeave';
import { type ChargingSession, PaymentStatusEnum, type PersonalChargePoint } from '@/backend_client';
import { Alert, Button } from '@/design_system';
import { useSessionPrice } from '@/features/active_session/components/useSessionPrice';
import { useLocationDetails } from '@/features/locations/components/location/useLocationDetails';
import { ProcessingBankTransferText } from '@/features/session_summary/components/blocks/ProcessingBankTransferText';
import { SessionChargingTitle } from '@/features/session_summary/components/blocks/SessionChargingTitle';
import { usePayingMethod } from '@/features/session_summary/components/paying/usePayingMethod';
import { AmountPaidView } from '@/features/session_summary/components/payment_line/AmountPaidView';
import { ReceiptUrlButton } from '@/features/session_summary/components/receipt/ReceiptUrlButton';
import { getSessionPaymentData } from '@/features/session_summary/data/summary/getSessionPaymentData';
import { isFreeOfCharge, whyNeverBegan } from '@/features/session_summary/data/summary/summaryRules';

import { OngoingSessionActionButtons } from '../session/OngoingSessionActionButtons';
import { PersonalChargingChart } from '../session/PersonalChargingChart';
import { SessionStatisticLabels } from '../session/SessionStatisticLabels';
import { SubscriptionInfo } from './SubscriptionInfo';
import { ToggleReimbursementEligibility } from './ToggleReimbursementEligibility';
import { UnlockConnectorButton } from './UnlockConnectorButton';

interface Props {
  session: ChargingSession;
  /** `undefined` for a charger that has left the user's list. */
  charger: PersonalChargePoint | undefined;
  isHistory: boolean;
  /** Whether the session is the user's to pay. */
  isPayer: boolean;
  /** Whether the session was unpaid at any time since the summary opened. */
  hasFailedBefore: boolean;
  receiptUrl: string | undefined;
}

export const HomeSummaryBlocks = ({ session, charger, isHistory, isPayer, hasFailedBefore, receiptUrl }: Props) => {
  const { t } = useTranslation();
  const leave = useLeave();
  const evse = charger?.evses[0];
  const { locationDetails: location } = useLocationDetails(session.locationId);
  const method = usePayingMethod(session, evse);
  const price = useSessionPrice(session);
  const total = session.totalAmount && session.currencyId ? price(session.totalAmount) : '';
  const isPaid = session.paymentStatus === PaymentStatusEnum.Paid;
  const isPaidBySubscription = session.paymentMethodType === 'subscription' && Boolean(session.paymentStatus);

  const neverBegan = whyNeverBegan(session);
  if (neverBegan) return <Alert type="danger" title={t(neverBegan)} />;
  return (
    <>
      {!session.canChangePaymentMethod && isPaidBySubscription && total !== '' && (
        <SubscriptionInfo formattedTotalAmount={total} />
      )}
      {session.canToggleReimbursementEligibility && <ToggleReimbursementEligibility session={session} />}
      {session.canChangePaymentMethod && isPayer && (
        <AmountPaidView
          session={session}
          paymentData={getSessionPaymentData({ ...method, session, sessionPaymentId: method.paymentId, t })}
          isTariffFree={isFreeOfCharge(session, evse?.tariff ? { priceType: evse.tariff.type } : undefined)}
        />
      )}
      {session.isProcessingBankTransfer && <ProcessingBankTransferText {...session} />}
      {(!hasFailedBefore || session.isProcessingBankTransfer) && (
        <>
          {session.powerStats?.history && <PersonalChargingChart session={session} />}
          {!isHistory && <Alert type="success" title={t('personal-charging:session-summary.charging-completed')} />}
          {!isHistory && isPaid && total !== '' && (
            <Alert type="info" title={`${t('personal-charging:session-summary.payment-succeeded')} ${total}.`} />
          )}
          <SessionStatisticLabels session={session} hasTariff={Boolean(evse?.tariff?.id)} />
          {!isHistory && charger && evse && (
            <OngoingSessionActionButtons charger={charger} evse={evse} session={session} shouldStartNewSession />
          )}
          <Button type="secondary" onPress={leave}>
            {t('personalAssets:close-button')}
          </Button>
          {!isHistory && charger?.is_connector_lock_supported && (
            <UnlockConnectorButton chargePointId={charger.id} evseId={session.evseId} />
          )}
        </>
      )}
      <ReceiptUrlButton receiptUrl={receiptUrl} />
      {isPaid && hasFailedBefore && (
        <>
          {location && <SessionChargingTitle title={location.name} description={location.description ?? undefined} />}
          <Alert
            title={t(`session:summary.${session.stopReason === 'balance_exceeded' ? 'charging-stopped' : 'thank_you'}`)}
          />
        </>
      )}
    </>
  );
};
