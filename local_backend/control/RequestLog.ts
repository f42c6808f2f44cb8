export interface LoggedRequest {
  verb: string;
  /** Below /api/v1, as it was sent. */
  path: string;
  /** As it was sent, without "?". */
  query: string;
  headers: Record<string, string | string[] | undefined>;
  body?: unknown;
  /** What it got, unless that is still under way. */
  status?: number;
  answer?: unknown;
}

const KEPT = 2000;

/** What was asked of the API, oldest first. */
export class RequestLog {
  requests: LoggedRequest[] = [];

  add(request: LoggedRequest): void {
    this.requests.push(request);
    if (this.requests.length > KEPT) this.requests.shift();
  }

  clear(): void {
    this.requests = [];
  }
}
