/** An e-mail or SMS that would have been sent. */
export interface Message {
  to: string;
  subject: string;
  /** What the message holds: a link, a code or a PIN, all secret. */
  link?: string;
  code?: string;
}

export class Mailbox {
  readonly messages: Message[] = [];

  constructor(private readonly print: (line: string) => void) {}

  send(message: Message): void {
    this.messages.push(message);
    const { to, subject, link, code } = message;
    this.print([`✉ ${to}: ${subject}`, code, link].filter(Boolean).join('  '));
  }
}
