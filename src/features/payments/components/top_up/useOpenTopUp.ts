import { navigateTo } from '@/app/routes/navigateTo';
import type { RouteParameters } from '@/app/routes/RouteParameters';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppStore } from '@/app/state/hooks';

import { TopUpEndpoints } from '../../data/wallet/TopUpEndpoints';

const selectTopUpStatus = TopUpEndpoints.endpoints.getTopUpStatus.select();

/** Opens the page that sells credit or, if the app sells none, the wallet, which links to the operator's page. */
export const useOpenTopUp = () => {
  const store = useAppStore();
  const navigation = useAppNavigation();
  return (parameters?: RouteParameters['TopUpBalance']): void => {
    if (selectTopUpStatus(store.getState()).data?.topUpEnabled === false) navigateTo('MyBalance');
    else navigation.navigate('TopUpBalance', parameters);
  };
};
