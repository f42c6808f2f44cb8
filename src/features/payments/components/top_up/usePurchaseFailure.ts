import { useTranslation } from '@/app/localisation/useTranslation';
import { useToast } from '@/design_system';

import { TopUpBalanceTestIds } from '../testIds';

/** Tells the user that a package was not bought. */
export const usePurchaseFailure = () => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  return (testID: string = TopUpBalanceTestIds.ErrorToast): void =>
    showErrorToast(t('top-up-package:purchase_top_up_failure'), { props: { testID } });
};
