import { navigateTo } from '@/app/routes/navigateTo';
import type { RouteParameters } from '@/app/routes/RouteParameters';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppStore } from '@/app/state/hooks';

import { TopUpEndpoints } from '../../data/wallet/TopUpEndpoints';

const selectTopUpStatus = TopUpEndpoints.endpoints.getTopUpStatus.select();

/** To where credit is sold: right here, or where the app sells none, in the wallet, which knows the operator's own page. */
export const useOpenTopUp = () => {
  const store = useAppStore();
  const navigation = useAppNavigation();
  return (parameters?: RouteParameters['TopUpBalance']): void => {
    if (selectTopUpStatus(store.getState()).data?.topUpEnabled === false) navigateTo('MyBalance');
    else navigation.navigate('TopUpBalance', parameters);
  };
};
