import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert, Typography } from '@/design_system';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

import { useGetProfileVouchersQuery } from '../../data/wallet/VouchersEndpoints';
import { TimeLimitedItem } from './TimeLimitedItem';

/** The user's vouchers that expire. Renders nothing if there are none. */
export const TimeLimitedVoucherContainer = () => {
  const { t } = useTranslation();
  const { data, isError, refetch } = useGetProfileVouchersQuery();
  useFocusCallbacks({ onFocus: () => void refetch() });
  if (!data?.timeLimited?.length) return null;
  return (
    <>
      <Typography type="h2">{t('wallet:time-limited-vouchers.title')}</Typography>
      {isError && <Alert type="danger" title={t('wallet:time-limited-vouchers.unable-to-load')} />}
      {data.timeLimited.map((voucher) => (
        <TimeLimitedItem key={voucher.id} voucher={voucher} />
      ))}
    </>
  );
};
