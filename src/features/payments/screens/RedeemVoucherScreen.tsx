import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { RedeemVoucherContainer } from '../components/vouchers/RedeemVoucherContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    RedeemVoucher: ComponentProps<typeof RedeemVoucherContainer>;
  }
}

export const RedeemVoucherScreen = ({ route }: ScreenProps<'RedeemVoucher'>) => (
  <RedeemVoucherContainer {...route.params} />
);
