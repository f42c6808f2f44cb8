import { memo } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { Icon, Item, ItemsGroup, Typography, useTheme } from '@/design_system';
import { isSessionNotPaidOrPartiallyPaid } from '@/features/active_session/data/rules/sessionRules';
import { ChevronLink } from '@/shared/chevron/ChevronLink';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

import { type HistoryEntry, isSessionPaidOrPartiallyPaid } from '../../data/history/historyRules';
import { TileRow } from '../TileRow';
import { useStackedPrice } from '../useStackedPrice';

export const HistoryCard = memo(function HistoryCard({ entry: { session, address } }: { entry: HistoryEntry }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const { formatDateTime } = useDateTimeFormat();
  const { formatEnergy } = useNumberFormatters();
  const price = useStackedPrice(session);
  const { id: sessionId, isPersonal, memberName, paymentStatus, amountDue } = session;
  const start = formatDateTime(session.startedAt ?? '');
  const view = t('session:summary.view');
  const open = () =>
    isPersonal
      ? navigation.navigate('PersonalCharginSessionSummary', { sessionId, isHistory: true })
      : navigation.navigate('SessionSummary', { sessionId });

  return (
    <View style={{ gap: theme.spacingXXS, marginBottom: theme.spacingS }}>
      {session.hasThirdPartyElectricityCostIntegrationEnabled && !session.reimbursementEligibility && (
        <Typography type="controlSmall" bold style={{ alignSelf: 'flex-end' }}>
          {t('sessions-history:personal')}
        </Typography>
      )}
      <ItemsGroup rowGap={theme.spacingItemsGroup}>
        <Item
          sharpBorder
          title={start}
          rightElement={<ChevronLink size="M" title={view} aria-label={`${view} ${start}`} onPress={open} />}
        />
        {address ? (
          <Item sharpBorder title={address} leftElement={<Icon icon={isPersonal ? 'house' : 'map-trifold'} />} />
        ) : null}
        {isPersonal && memberName ? <Item sharpBorder title={memberName} leftElement={<Icon icon="user" />} /> : null}
        <TileRow
          tiles={[
            {
              title: formatEnergy(session.energy),
              description: t('personalAssets:configuration.settings.description.energy'),
            },
            isSessionPaidOrPartiallyPaid(paymentStatus) && {
              title: price(session.amount),
              description: t('personalAssets:configuration.settings.description.costs'),
            },
          ]}
        />
        {!session.isProcessingBankTransfer && isSessionNotPaidOrPartiallyPaid(paymentStatus, amountDue) && (
          <Item
            sharpBorder
            title={
              t('session:summary.failed-payment.payment-failed') +
              t('session:summary.failed-payment.amount-due', { amount: price(amountDue) })
            }
            leftElement={<Icon icon="warning" iconColor={theme.colorDanger} />}
          />
        )}
      </ItemsGroup>
    </View>
  );
});
