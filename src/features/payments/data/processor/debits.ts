import { USER_LEFT } from '@/app/cache/fromBackend';
import { untilAnswered } from '@/app/cache/lost_answers/untilAnswered';
import { userStay } from '@/app/state/userStay';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

import { paymentNotes } from '../paymentNotes';

// The app may be closed before it knows whether an account was debited. `subject` names what is paid.

const nameOf = (subject: string) => `debit/${subject}`;

/** The user is asked for their account next. */
export const noteDebit = (subject: string, clientSecret: string): void =>
  paymentNotes.keep(nameOf(subject), clientSecret);

export const forgetDebit = (subject: string): void => paymentNotes.forget(nameOf(subject));

/** Whether the noted one went through, which the user has yet to hear. Fails once they have left. */
export const hasBeenDebited = async (subject: string): Promise<boolean> => {
  const stay = userStay.signal();
  const secret = paymentNotes.read(nameOf(subject));
  const isPaid = typeof secret === 'string' && (await untilAnswered(() => paymentSheet.isPaid(secret)));
  if (stay.aborted) throw new Error(USER_LEFT.message);
  forgetDebit(subject);
  return isPaid;
};
