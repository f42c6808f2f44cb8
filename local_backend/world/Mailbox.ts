/** What would have gone out by e-mail or SMS. */
export interface Message {
  to: string;
  subject: string;
  /** A secret of the message: a link, a code, a PIN. */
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
