/*
 * Returns a function that looks up a package by id and shows its current price, and its bonus if
 * there is one, in a warning toast.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppStore } from '@/app/state/hooks';
import type { TopUpPackage } from '@/backend_client';
import { useToast } from '@/design_system';

import { packageOf } from '../../data/wallet/TopUpEndpoints';
import { usePackageAmounts } from './usePackageAmounts';

/** Tells that nothing was bought because the price has changed, which is easy to overlook in the confirmation. */
export const useTellNewPrice = () => {
  const { t } = useTranslation();
  const store = useAppStore();
  const { showWarningToast } = useToast();
  const amountsOf = usePackageAmounts();
  return (id: TopUpPackage['id']) => {
    // Reads the store at the moment of the call, not at the last render, so a price that has just
    // been replaced there is the one shown. An unknown package gives no toast.
    const offer = packageOf(store.getState(), id);
    if (!offer) return;
    const { bonus } = offer;
    // A price of 10 with a bonus of 2 gives two lines, one for each amount. The bonus is passed as
    // `price` with its own bonus set to 0, so that it is formatted alone and not added to itself.
    const lines = [
      `${t('session:start.pricing.title')} ${amountsOf(offer).price}`,
      ...(bonus ? [`${amountsOf({ ...offer, price: bonus, bonus: 0 }).price} ${t('top-up-package:bonus')}`] : []),
    ];
    showWarningToast(lines.join('\n'));
  };
};
