import type { FailureReasonEnum } from '../enumerations';
import type { Address, Amount, SessionId } from './forms';
import type { PaymentTransaction } from './money';

/** The body of an answer that refuses a request. */
export interface ErrorBody {
  message?: string; // shown to the user as it stands, so in the request's language
  errors?: Record<string, string[]>; // field name as in the request body → texts; the first one shows under the field
  errorFlags?: 'phone_change_limit_reached'[]; // PATCH /app/profile: the general alert stays away, only field errors show
  errorCode?: number | string; // page of an embedded web app
  storeLinks?: { ios?: Address; android?: Address }; // 426 of the upgrade check
  transactionId?: number; // top-up: authenticate this PaymentTransaction
  clientSecret?: string; // top-up by platform wallet: confirm this payment in the wallet sheet …
  currency?: string; // … in this currency, "EUR"
  amount?: Amount;
  scaPendingTransaction?: PaymentTransaction; // subscription: authenticate this payment
}

/** Body of a refused start, check or PATCH; the app adds the HTTP status and calls it `SessionStartError`. */
export interface SessionRefusal extends ErrorBody {
  errorType?: FailureReasonEnum; // only "pre_authorization_failed" is read, with 405 and 406
  sessionId?: SessionId; // 402: the unpaid session
}
