import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { type ChargingSession, PaymentStatusEnum, PriceFieldsFormatterTypeEnum } from '@/backend_client';
import { Icon, ItemsGroup, Typography, useTheme } from '@/design_system';
import { isSessionAwaitingStartOfBankTransfer } from '@/features/active_session/data/rules/sessionRules';
import { SessionSummaryTestIds } from '@/features/locations/components/testIds';

import { awaitsBank } from '../../data/paying/payingRules';
import type { SessionPaymentData } from '../../data/summary/getSessionPaymentData';
import { TileRow } from '../TileRow';
import { useStackedPrice } from '../useStackedPrice';
import { ChangePaymentMethodItem } from './ChangePaymentMethodItem';
import { paymentDataImage } from './paymentDataImage';

interface Props {
  session: ChargingSession;
  paymentData: SessionPaymentData | undefined;
  isTariffFree: boolean;
}

/** What a session has cost and what pays it, with a button to change the method while that is possible. */
export const AmountPaidView = ({ session, paymentData, isTariffFree }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { paymentStatus, taxName } = session;
  const cost = useStackedPrice(session)(session.totalAmount, {
    priceFieldFormatter: PriceFieldsFormatterTypeEnum.UnitPriceFormatter,
  });
  const isToBePaid =
    paymentStatus === PaymentStatusEnum.Failed ||
    isSessionAwaitingStartOfBankTransfer(session) ||
    awaitsBank(session) ||
    (session.paymentMethodType === 'wallet' && paymentStatus === PaymentStatusEnum.Pending);

  return (
    <View style={{ gap: theme.spacingXS }}>
      {session.canChangePaymentMethod ? (
        <ChangePaymentMethodItem sessionId={session.id} amount={cost} paymentData={paymentData} />
      ) : (
        <ItemsGroup>
          <TileRow
            tiles={[
              {
                size: 'L',
                title: cost,
                description: t('session:summary.state-periods.amount'),
                leftElement: <Icon icon="coins" size="M" />,
                testID: SessionSummaryTestIds.SessionCost,
              },
              !isTariffFree &&
                Boolean(paymentData?.name) && {
                  size: 'L',
                  title: paymentData?.name,
                  description: t(isToBePaid ? 'pay-for-session:payment-method' : 'session:summary.payment-method'),
                  leftElement: paymentDataImage(paymentData),
                },
            ]}
          />
        </ItemsGroup>
      )}
      {taxName ? (
        <Typography type="bodySmall" bold>
          {t('session:summary.tax_included', { taxName })}
        </Typography>
      ) : null}
    </View>
  );
};
