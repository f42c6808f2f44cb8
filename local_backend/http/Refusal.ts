import type { ErrorBody, SessionRefusal } from '@/backend_client';

/** Thrown wherever a request is refused. The app gets its status and body. */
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

/** Refuses a form, and names the wrong field. */
export const refuseField = (field: string, text: string): Refusal =>
  new Refusal(422, text, { errors: { [field]: [text] } });
