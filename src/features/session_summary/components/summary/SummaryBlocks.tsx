import { useTranslation } from '@/app/localisation/useTranslation';
import {
  type ChargingSession,
  type LocationDetails,
  PaymentStatusEnum,
  SessionStatusEnum,
  type Tariff,
} from '@/backend_client';
import { Alert } from '@/design_system';
import { SessionIdleFeesWarnings } from '@/features/active_session/components/idle_fees/SessionIdleFeesWarnings';
import type { IdleFees } from '@/features/active_session/data/rules/idleFees';
import { DualCurrencyExchangeRate } from '@/shared/operator_formats/DualCurrencyExchangeRate';

import type { SessionPaymentData } from '../../data/summary/getSessionPaymentData';
import { breakdownOf, isFreeOfCharge, whyNeverBegan } from '../../data/summary/summaryRules';
import { ExtendedText } from '../blocks/ExtendedText';
import { ExtendingText } from '../blocks/ExtendingText';
import { OptimizedSavingsInfoAlert } from '../blocks/OptimizedSavingsInfoAlert';
import { PendingPaymentAlert } from '../blocks/PendingPaymentAlert';
import { PowerHistoryChart } from '../blocks/PowerHistoryChart';
import { ProcessingBankTransferText } from '../blocks/ProcessingBankTransferText';
import { SessionChargingTitle } from '../blocks/SessionChargingTitle';
import { SignedData } from '../blocks/SignedData';
import { StatsSummaryView } from '../blocks/StatsSummaryView';
import { StopReasonLabel } from '../blocks/StopReasonLabel';
import { SubscriptionAllowanceAlert } from '../blocks/SubscriptionAllowanceAlert';
import { AmountPaidView } from '../payment_line/AmountPaidView';
import { ChargingPeriodsTable } from '../prices/ChargingPeriodsTable';
import { PricingBreakdownSection } from '../prices/PricingBreakdownSection';
import { ReceiptUrlButton } from '../receipt/ReceiptUrlButton';

interface Props {
  session: ChargingSession;
  location: LocationDetails | undefined;
  tariff: Tariff | undefined;
  idleFees: IdleFees;
  paymentData: SessionPaymentData | undefined;
  receiptUrl: string | undefined;
}

/** The parts of the summary. While idle fees may still be added, their panel stands in place of the final amount. */
export const SummaryBlocks = ({ session, location, tariff, idleFees, paymentData, receiptUrl }: Props) => {
  const { t } = useTranslation();
  const isFinal = !idleFees.idleFeeFields.isEligible;
  // Another network may tell its price only days later: until then, an unknown tariff doesn't mean that it was free.
  const mayStillCost = !tariff && session.paymentStatus === PaymentStatusEnum.Pending;
  const isFree = !mayStillCost && isFreeOfCharge(session, tariff);
  const breakdown = breakdownOf(session);
  const neverBegan = whyNeverBegan(session);
  const origin = { currencyId: session.currencyId, operatorCountry: session.operatorCountry };
  const title = <SessionChargingTitle title={location?.name} description={location?.description ?? undefined} />;
  if (neverBegan)
    return (
      <>
        {title}
        <Alert type="danger" title={t(neverBegan)} />
      </>
    );
  return (
    <>
      {title}
      {session.status === SessionStatusEnum.WaitingForStart && (
        <Alert title={t('session:summary.state-periods.waiting-for-start')} />
      )}
      {isFinal && <AmountPaidView session={session} paymentData={paymentData} isTariffFree={isFree} />}
      <DualCurrencyExchangeRate {...origin} />
      <SessionIdleFeesWarnings {...idleFees} forceHideAvailableState />
      {isFree && <Alert title={t('session:summary.free-of-charge')} />}
      <StopReasonLabel {...session} />
      {session.isProcessingBankTransfer ? (
        <ProcessingBankTransferText {...session} />
      ) : (
        isFinal && <PendingPaymentAlert {...session} />
      )}
      <PowerHistoryChart powerHistory={session.powerStats?.history} />
      <StatsSummaryView {...session} />
      <SubscriptionAllowanceAlert {...session} chargingPeriod={session.lastPeriod} />
      <SignedData {...session} />
      <OptimizedSavingsInfoAlert {...session} tariffId={tariff?.id} />
      {breakdown && <PricingBreakdownSection pricingSection={breakdown} {...origin} />}
      <ChargingPeriodsTable chargingPeriods={session.chargingPeriods} showAmount={!breakdown} {...origin} />
      <ReceiptUrlButton receiptUrl={receiptUrl} />
      <ExtendingText {...session} />
      <ExtendedText {...session} />
    </>
  );
};
