import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PayWithPseBankTransferContainer } from '../components/bank_transfer/PayWithPseBankTransferContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PayWithPseBankTransfer: ComponentProps<typeof PayWithPseBankTransferContainer>;
  }
}

export const PayWithPseBankTransferScreen = ({ route }: ScreenProps<'PayWithPseBankTransfer'>) => (
  <PayWithPseBankTransferContainer {...route.params} />
);
