/** A line in the operator's books: money that was asked of a user. */
export interface Charge {
  userId: number;
  purpose: 'session' | 'top-up' | 'automatic top-up' | 'subscription';
  /** The session that the charge is for, if any. */
  sessionId?: string;
  amount: number;
  /** A saved method's name, or "balance", "wallet", "bank_transfer", "external". */
  method: string;
  /** "open": the user has yet to confirm it. "held": reserved until the amount is known, then "released". */
  outcome: 'paid' | 'declined' | 'open' | 'held' | 'released';
}
