import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { useToast } from '@/design_system';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { triggerFeedback } from '@/platform/haptics/triggerFeedback';

import {
  TopUpCacheKeys,
  useCreateTopUpPurchaseMutation,
  useGetTopUpPackagesQuery,
} from '../../data/wallet/TopUpEndpoints';
import { usePackageAmounts } from './usePackageAmounts';

/** Announces a top-up on the screen that the user returns to. */
export const useSuccessfulTopUpAlert = (): void => {
  const { t } = useTranslation();
  const { showSuccessToast } = useToast();
  const amountsOf = usePackageAmounts();
  const isInView = useIsFocused();
  const [, { data: purchase, reset }] = useCreateTopUpPurchaseMutation({ fixedCacheKey: TopUpCacheKeys.TopUpPurchase });
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const { currentData: packages } = useGetTopUpPackagesQuery(undefined, { skip: !isSignedIn || !purchase });
  const bought = packages?.find(({ id }) => id === purchase?.topUpId);

  const announce = useEffectEvent(() => {
    // A direct debit has only begun.
    if (bought && !purchase?.paymentReference) {
      showSuccessToast(t('top-up-package:top-up-purchase-success_message', { price: amountsOf(bought).total }));
      triggerFeedback('impactHeavy');
    }
    reset();
  });
  const isDue = isInView && Boolean(bought ?? purchase?.paymentReference);
  useEffect(() => {
    if (isDue) announce();
  }, [isDue]);
};
