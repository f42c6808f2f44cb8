/** An answer that isn't JSON. */
export class Page {
  constructor(
    readonly content: string | Buffer,
    readonly type = 'text/html; charset=utf-8',
  ) {}
}
