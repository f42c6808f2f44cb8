import { useTranslation } from '@/app/localisation/useTranslation';
import { type IdTagPayment, RfidCardStatusEnum } from '@/backend_client';
import { Icon, Item, Typography, useTheme } from '@/design_system';
import type { Theme } from '@/design_system/types/Theme';
import { usePaymentMethods } from '@/features/payments/data/methods/usePaymentMethods';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';

import { getRfIdPaymentLabel } from '../../data/getRfIdPaymentLabel';

const STATUS_COLOURS = {
  active: 'colorSuccess',
  disabled: 'colorInfo',
  expired: 'colorDanger',
  suspended: 'colorWarning',
} as const satisfies Record<RfidCardStatusEnum, keyof Theme>;

const EXPIRY_LABELS = { rfids: 'subscriptionPlans:end_date_label.cancelled', pcid: 'pcid:expires-at' } as const;

interface Props {
  /** Cards and certificates have their own wordings. */
  texts: 'rfids' | 'pcid';
  status: RfidCardStatusEnum | undefined;
  payment: IdTagPayment | undefined;
  expiry: string | null | undefined;
}

/** The rows that tell whether an id works, what pays for it, and until when. */
export const TagFacts = ({ texts, status, payment, expiry }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatDate } = useDateTimeFormat();
  const method = usePaymentMethods().paymentMethods?.find(({ id }) => id === payment);
  const known = Object.values(RfidCardStatusEnum).find((each) => each === status?.toLowerCase());

  return (
    <>
      <Item
        sharpBorder
        title={t(known ? `${texts}:status-${known}` : 'pcid:status-unknown')}
        leftElement={<Icon icon="circle-fill" iconColor={theme[STATUS_COLOURS[known ?? 'disabled']]} />}
      />
      <Item sharpBorder title={getRfIdPaymentLabel(payment, method, t)} leftElement={<Icon icon="wallet" />} />
      {expiry ? (
        <Item
          sharpBorder
          title={t(EXPIRY_LABELS[texts])}
          leftElement={<Icon icon="calendar-blank" />}
          rightElement={<Typography bold>{formatDate(expiry)}</Typography>}
        />
      ) : null}
    </>
  );
};
