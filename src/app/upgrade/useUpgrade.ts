import { useCallback } from 'react';

import { thisApp } from '../backend/thisApp';
import { useAppDispatch } from '../state/hooks';
import { isUpgradeRequired, storeLinkOf, upgradeCheckParameters } from './upgradeCheck';
import { UpgradeEndpoints } from './UpgradeEndpoints';

export interface Upgrade {
  isUpgradeRequired: boolean;
  storeLink: string | undefined;
  isCheckingForUpgrade: boolean;
  /** The check itself has failed: nobody knows whether an upgrade is required. */
  isUpgradeCheckError: boolean;
  /** Asks again; never fails. */
  checkForUpgrade: () => Promise<void>;
}

const { useQueryState: useUpgradeCheckQueryState } = UpgradeEndpoints.endpoints.upgradeCheck;

/** Whether this version may still be used. Only the start asks: after a refusal, a query hook here would ask again. */
export const useUpgrade = (): Upgrade => {
  const dispatch = useAppDispatch();
  const { error, isError, isFetching } = useUpgradeCheckQueryState(upgradeCheckParameters());

  const checkForUpgrade = useCallback(async () => {
    const { upgradeCheck } = UpgradeEndpoints.endpoints;
    await dispatch(upgradeCheck.initiate(upgradeCheckParameters(), { forceRefetch: true, subscribe: false }));
  }, [dispatch]);

  return {
    isUpgradeRequired: isUpgradeRequired(error),
    storeLink: storeLinkOf(error, thisApp.platform),
    isCheckingForUpgrade: isFetching,
    isUpgradeCheckError: isError && !isUpgradeRequired(error),
    checkForUpgrade,
  };
};
