import type { Tag } from '@/app/cache/readAgain';
import { PaymentApiTag, SettingsApiTag } from '@/app/cache/tags';
import { useReadAgain } from '@/shared/screen_container/useReadAgain';

/** For every page where money is spent: reads the user's methods and the processor again each time that it opens. */
export const useReadForPaying = (...forSale: Tag[]): void =>
  useReadAgain(PaymentApiTag.GetPayments, SettingsApiTag.Billing, ...forSale);
