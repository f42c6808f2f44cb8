import type { IdTagPayment } from '@/backend_client';

interface Facts {
  /** What pays for the tag's sessions so far. */
  stored: IdTagPayment | undefined;
  /** The method that the form names. */
  named: IdTagPayment | undefined;
  hasChosen: boolean;
}

/**
 * What is saved of a tag's payment: the user's choice, and what stands in for a method that is gone. A tag that was left
 * to the last used method stays so.
 */
export const newPayerOf = ({ stored, named, hasChosen }: Facts): { payment_method?: IdTagPayment } => {
  const isNew = hasChosen || (typeof stored === 'number' ? named !== stored : !stored);
  return isNew && named !== undefined ? { payment_method: named } : {};
};
