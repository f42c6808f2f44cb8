import type { IdTagPayment } from '@/backend_client';

interface Facts {
  /** What paid for the tag's sessions when its form opened. */
  stored: IdTagPayment | undefined;
  /** What pays for them by now: it may have been changed on another device. */
  latest: IdTagPayment | undefined;
  /** The method that the form names. */
  named: IdTagPayment | undefined;
  hasChosen: boolean;
}

/**
 * What is to pay for a tag's sessions: the user's choice, or a replacement when the stored method is gone. A tag that is
 * paid by the last used method stays so.
 */
export const payerOf = ({ stored, latest, named, hasChosen }: Facts): IdTagPayment | undefined =>
  hasChosen || (typeof stored === 'number' ? named !== stored : !stored) ? named : latest;
