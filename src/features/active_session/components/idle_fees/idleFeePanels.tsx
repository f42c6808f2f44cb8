import { memo } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert, Typography, useTheme } from '@/design_system';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

import { type IdleFeeFields, NO_AMOUNT } from '../../data/rules/idleFees';
import { IdleFeeBaseComponent } from './IdleFeeBaseComponent';

/** The values for all texts that name the fee. */
const feeOf = (fields: IdleFeeFields) => ({
  feeMinutes: fields.idlePricingPeriodInMinutes,
  feePrice: fields.feeFormattedPrice,
  dayFeePrice: fields.dayFormattedPrice,
  nightFeePrice: fields.nightFormattedPrice ?? '',
});

const bodyOf = ({ nightFormattedPrice }: IdleFeeFields) => (nightFormattedPrice ? 'day-night-body' : 'body');

const graceOf = ({ idleGraceMinutesLeft: left, availableIdleGraceMinutes: whole }: IdleFeeFields, color: string) => ({
  titleColor: color,
  progressBar: { backgroundColor: color, percent: Math.min(100, (left / whole) * 100) },
  durationInMinutes: left,
  amount: NO_AMOUNT,
});

const billOf = (fields: IdleFeeFields) => ({
  durationInMinutes: fields.totalBillableIdleMinutes,
  amount: fields.totalIdlePriceFormatted,
  billableCustomElement: fields.isStandardTariff ? <BilledPeriods {...fields} /> : undefined,
});

const BilledPeriods = ({ totalBillableIdleMinutes: count, idlePricingPeriodInMinutes: minutes }: IdleFeeFields) => {
  const { formatSeconds } = useNumberFormatters();
  return <Typography type="bodySmall" bold>{`${count} x ${formatSeconds(minutes * 60)}`}</Typography>;
};

export const IdleFeeAvailableState = memo(function IdleFeeAvailableState(fields: IdleFeeFields) {
  const { t } = useTranslation();
  const gracePeriod = fields.idleGraceMinutesLeft;
  const kind = gracePeriod > 0 ? 'available-grace-period' : 'available';
  return (
    <Alert
      type="warning"
      title={t('session:running.idle-fees.available-title')}
      message={t(`session:running.idle-fees.${kind}-${bodyOf(fields)}`, { ...feeOf(fields), gracePeriod })}
    />
  );
});

export const IdleFeeGracePeriodState = (fields: IdleFeeFields) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <IdleFeeBaseComponent
      title={t('session:running.idle-fees.idling-grace-period-title', {
        gracePeriod: fields.availableIdleGraceMinutes,
      })}
      description={t(`session:running.idle-fees.idling-grace-period-${bodyOf(fields)}`, feeOf(fields))}
      {...graceOf(fields, theme.colorSuccess)}
    />
  );
};

export const IdleFeePausedGraceState = (fields: IdleFeeFields) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <IdleFeeBaseComponent
      title={t('session:running.idle-fees.paused-grace-period')}
      description={`${t('session:running.idle-fees.charging-resumed-title')} ${t('session:running.idle-fees.charging-resumed-grace-body')}`}
      {...graceOf(fields, theme.colorInfo)}
    />
  );
};

export const IdleFeeBillableState = (fields: IdleFeeFields) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const [title, description] = fields.isFreeNow
    ? [
        t('session:running.idle-fees.available-title'),
        t(`session:running.idle-fees.available-${bodyOf(fields)}`, feeOf(fields)),
      ]
    : [
        t('session:summary.idle-fees.billable-idle-duration'),
        `${t('session:running.idle-fees.idling-title', feeOf(fields))} ${t('session:running.idle-fees.idling-body')}`,
      ];
  return (
    <IdleFeeBaseComponent title={title} titleColor={theme.colorWarning} description={description} {...billOf(fields)} />
  );
};

export const IdleFeePausedBillableState = (fields: IdleFeeFields) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <IdleFeeBaseComponent
      title={t('session:running.idle-fees.paused-billable')}
      titleColor={theme.colorInfo}
      description={t('session:running.idle-fees.charging-resumed-body')}
      {...billOf(fields)}
    />
  );
};
