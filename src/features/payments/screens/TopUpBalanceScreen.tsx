import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { TopUpBalanceContainer } from '../components/top_up/TopUpBalanceContainer';

/** Ids from a link are texts. */
type Linked = Partial<Record<'paymentId' | 'packageId', number | string | null>>;

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    TopUpBalance: Omit<ComponentProps<typeof TopUpBalanceContainer>, keyof Linked> & Linked;
  }
}

export const TopUpBalanceScreen = ({ route: { params } }: ScreenProps<'TopUpBalance'>) => (
  <TopUpBalanceContainer
    {...params}
    paymentId={Number(params?.paymentId) || undefined}
    packageId={Number(params?.packageId) || undefined}
  />
);
