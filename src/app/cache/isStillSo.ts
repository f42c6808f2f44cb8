import type { AppDispatch, AppThunk } from '../state/AppDispatch';
import { PRESS_COUNTS_MS } from '../state/PRESS_COUNTS_MS';
import type { RootState } from '../state/RootState';
import { userStay } from '../state/userStay';
import { ifAnsweredSoon } from './lost_answers/ifAnsweredSoon';
import { pause } from './pause';

interface Look {
  /** What the page showed before the press, such as a price; one line for each part of it. */
  seen: readonly string[];
  /** The same lines by what the store holds now; nothing where the offer is gone, which the backend will say. */
  now: (state: RootState) => readonly string[] | undefined;
  /** Reads the offer again; false when no answer came. */
  read: (dispatch: AppDispatch) => Promise<boolean>;
  /** For a car, which is not to wait. */
  isBrief?: boolean;
}

/**
 * A last look before money is spent: the operator or another device may have changed the offer since the user saw it.
 * `news` are the lines that the user hasn't seen yet, and has to decide about anew. "unread" says that the latest offer
 * couldn't be read, "left" that the user is gone.
 */
export const isStillSo =
  ({ seen, now, read, isBrief }: Look): AppThunk<Promise<'same' | 'unread' | 'left' | { news: readonly string[] }>> =>
  async (dispatch, getState) => {
    const stay = userStay.signal();
    const end = Date.now() + PRESS_COUNTS_MS;
    const isRead = await (isBrief ? ifAnsweredSoon(read(dispatch)).catch(() => false) : read(dispatch));
    if (stay.aborted) return 'left';
    const lines = now(getState()) ?? seen;
    // In a locked phone a look stands still, and would end in a purchase once its user takes it out again. What costs
    // nothing goes on.
    const isForgotten = lines.length > 0 && Date.now() > end;
    if (!isForgotten && lines.join('\n') === seen.join('\n')) return isRead ? 'same' : 'unread';
    // At once, the second half of a double press would agree to news that nobody has read yet.
    await pause(1000);
    if (stay.aborted) return 'left';
    const news = lines.filter((line) => !seen.includes(line));
    return { news: news.length > 0 ? news : lines };
  };
