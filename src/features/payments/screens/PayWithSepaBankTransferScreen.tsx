import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PayWithSepaBankTransferContainer } from '../components/bank_transfer/PayWithSepaBankTransferContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PayWithSepaBankTransfer: ComponentProps<typeof PayWithSepaBankTransferContainer>;
  }
}

export const PayWithSepaBankTransferScreen = ({ route }: ScreenProps<'PayWithSepaBankTransfer'>) => (
  <PayWithSepaBankTransferContainer {...route.params} />
);
