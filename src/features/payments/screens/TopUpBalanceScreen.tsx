import type { ComponentProps } from 'react';

import { TopUpBalanceContainer } from '../components/top_up/TopUpBalanceContainer';

/** Ids from a link are texts. */
type Linked = Partial<Record<'paymentId' | 'packageId', number | string | null>>;
type Props = Omit<ComponentProps<typeof TopUpBalanceContainer>, keyof Linked> & Linked;

const TopUpBalanceScreen = ({ paymentId, packageId, ...props }: Props) => (
  <TopUpBalanceContainer
    {...props}
    paymentId={Number(paymentId) || undefined}
    packageId={Number(packageId) || undefined}
  />
);
export default TopUpBalanceScreen;
