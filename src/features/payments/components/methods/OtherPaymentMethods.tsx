/*
 * Picks the corporate methods out of all those given and lists them by name under a heading of
 * their own. The rows get no handlers, so they can only be read.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { type PaymentMethod, PaymentMethodTypeEnum } from '@/backend_client';
import { Item, ItemsGroup, Typography } from '@/design_system';

/** The methods of the user's company, which the user can't change. */
export const OtherPaymentMethods = ({ paymentMethods }: { paymentMethods: PaymentMethod[] }) => {
  const { t } = useTranslation();
  const corporate = paymentMethods.filter(({ methodType }) => methodType === PaymentMethodTypeEnum.Corporate);
  // Without this, a user with no corporate methods would see a heading above an empty group.
  if (corporate.length === 0) return null;
  return (
    <>
      <Typography type="h2">{t('payment_methods:other_payment_methods_title')}</Typography>
      <ItemsGroup rowGap={1}>
        {corporate.map(({ id, name }) => (
          <Item key={id} size="L" sharpBorder title={name} />
        ))}
      </ItemsGroup>
    </>
  );
};
