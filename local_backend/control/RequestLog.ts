export interface LoggedRequest {
  verb: string;
  /** Below /api/v1, as the client sent it. */
  path: string;
  /** As the client sent it, without "?". */
  query: string;
  headers: Record<string, string | string[] | undefined>;
  body?: unknown;
  /** The status of the answer; missing while the request is under way. */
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
