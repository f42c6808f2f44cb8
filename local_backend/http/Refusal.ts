import type { ErrorBody, SessionRefusal } from '@/backend_client';

/** Thrown wherever a request can't be granted; travels as its status and body. */
export class Refusal extends Error {
  readonly body: ErrorBody & SessionRefusal;

  constructor(
    readonly status: number,
    message: string,
    more: Omit<SessionRefusal, 'message'> = {},
  ) {
    super(message);
    this.body = { message, ...more };
  }
}

/** A form with wrong fields. */
export const refuseField = (field: string, text: string): Refusal =>
  new Refusal(422, text, { errors: { [field]: [text] } });
