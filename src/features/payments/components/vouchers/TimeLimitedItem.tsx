/*
 * Lays out one voucher as a small group: an optional title, the original value in a full row, and
 * below it the remaining amount beside the expiry date. The amounts and the date are formatted
 * here, and an expiry date that `isNearExpiry` picks out gets the danger colour.
 */
import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { TimeLimitedVoucher } from '@/backend_client';
import { Icon, Item, ItemsGroup, Typography, useTheme } from '@/design_system';
import { DualPriceFormatTypeEnum } from '@/shared/formatting/dualPriceFormatters';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';

import { isNearExpiry } from '../../data/wallet/walletRules';

/** A voucher with what is left of it, and until when. */
export const TimeLimitedItem = ({ voucher }: { voucher: TimeLimitedVoucher }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatDate } = useDateTimeFormat();
  const { formatDualCurrencyPrice } = useDualPriceFormatter();
  // The time is taken once on mounting, so rendering again gives the same result. The colour of
  // the date therefore doesn't change while the item stays mounted.
  const [now] = useState(() => new Date());
  const { title, totalAmount, remainingAmount, expiryDate, currencyId, operatorCountry } = voucher;
  // Both amounts share the voucher's currency and country and differ only in layout. A voucher of
  // 50 with 20 left shows 50 inline in the full row and 20 stacked in the narrower half.
  const write = (amount: number, formatType: DualPriceFormatTypeEnum) =>
    formatDualCurrencyPrice({ amount, currencyId, operatorCountry, options: { formatType } });
  // `flex: 1` gives both halves the same share of the row. `as const` keeps `'L'` a literal type
  // instead of widening it to `string`.
  const half = { size: 'L', sharpBorder: true, style: { flex: 1 } } as const;

  return (
    <ItemsGroup rowGap={1}>
      {title ? <Item sharpBorder title={title} leftElement={<Icon icon="ticket" />} /> : null}
      <Item
        sharpBorder
        title={t('wallet:time-limited-vouchers.original-value')}
        leftElement={<Icon icon="hand-coins" />}
        rightElement={<Typography bold>{write(totalAmount, DualPriceFormatTypeEnum.Inline)}</Typography>}
      />
      <ItemsGroup sharpBorder direction="row" columnGap={1}>
        <Item
          {...half}
          title={write(remainingAmount, DualPriceFormatTypeEnum.Stacked)}
          description={t('wallet:time-limited-vouchers.remaining')}
          leftElement={<Icon icon="coins" />}
        />
        <Item
          {...half}
          title={formatDate(expiryDate)}
          titleStyle={isNearExpiry(expiryDate, now) && { color: theme.colorDanger }}
          description={t('wallet:time-limited-vouchers.expiry-date')}
          leftElement={<Icon icon="calendar-blank" />}
        />
      </ItemsGroup>
    </ItemsGroup>
  );
};
