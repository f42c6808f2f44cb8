import type { IdTagPayment } from '@/backend_client';

interface Facts {
  /** What pays for the tag's sessions so far. */
  stored: IdTagPayment | undefined;
  /** The method that the form names. */
  named: IdTagPayment | undefined;
  hasChosen: boolean;
}

/**
 * What to save of a tag's payment: the user's choice, or a replacement when the stored method is gone. A tag that is
 * paid by the last used method stays so.
 */
export const newPayerOf = ({ stored, named, hasChosen }: Facts): { payment_method?: IdTagPayment } => {
  const isNew = hasChosen || (typeof stored === 'number' ? named !== stored : !stored);
  return isNew && named !== undefined ? { payment_method: named } : {};
};
