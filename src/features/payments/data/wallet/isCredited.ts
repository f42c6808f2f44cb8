import type { SDK, TopUpPackage } from '@/backend_client';

import { countAutomatic, isCredit, movementsSince, purchasesOf, readMovements } from './movements';

/** Whether the wallet was credited with this purchase. Credits that the automatic top-up has bought don't count. */
export const isCredited = async (
  sdk: SDK,
  bought: Partial<TopUpPackage> | undefined,
  known: readonly number[],
): Promise<boolean> => {
  const latest = await readMovements(sdk);
  const news = movementsSince(known, latest);
  if (!news.some(isCredit)) return false;
  const wallet = (await sdk.profile().getProfile({})).balances?.[0];
  // In another currency than the wallet's, the credit could be any sum, so the price isn't compared.
  const { price, bonus } = (wallet?.currencyId === bought?.currencyId && bought) || {};
  const purchases = purchasesOf({ price, bonus }, news, latest).length;
  if (purchases === 0 || news.every(isCredit)) return purchases > 0;
  const { autoTopUpPackage, autoTopUpThreshHold } = await sdk.topUps().getTopUpStatus({});
  if (!autoTopUpPackage || (price !== undefined && autoTopUpPackage.price !== price)) return true;
  return purchases > countAutomatic(news, wallet?.amount ?? 0, Number(autoTopUpThreshHold));
};
