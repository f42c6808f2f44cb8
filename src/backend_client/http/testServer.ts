/*
 * Runs an HTTP server on the local machine whose answers come from a function that the test
 * supplies. A request is read to its end and recorded in `requests` before that function sees it,
 * so one that is left hanging or dropped is recorded too. The caller shares that growing list and
 * ends the server with `close`.
 */
import { createServer, type IncomingHttpHeaders, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

export interface ReceivedRequest {
  /** "GET /api/v1/app/profile" */
  line: string;
  headers: IncomingHttpHeaders;
  /** Spelled as they were sent. */
  headerNames: string[];
  body: string;
}

interface Answer {
  status?: number;
  type?: string;
  /** Text is sent as it stands. */
  body?: unknown;
}

/** "hang": no answer; "drop": the connection closes without one; "cut": it closes in the middle of one. */
type Reaction = Answer | 'hang' | 'drop' | 'cut';

export interface TestServer {
  url: string;
  requests: ReceivedRequest[];
  close(): Promise<void>;
}

/** A backend that answers as the test says. */
export const startTestServer = async (
  react: (request: ReceivedRequest) => Reaction | Promise<Reaction>,
): Promise<TestServer> => {
  const requests: ReceivedRequest[] = [];
  const handle = async (message: IncomingMessage, response: ServerResponse): Promise<void> => {
    const chunks: Buffer[] = [];
    for await (const chunk of message) chunks.push(chunk as Buffer);
    // `rawHeaders` alternates names and values, so the even places hold the names: ['Sent-Once',
    // '1'] gives ['Sent-Once'].
    const request = {
      line: `${message.method} ${message.url}`,
      headers: message.headers,
      headerNames: message.rawHeaders.filter((_, index) => index % 2 === 0),
      body: Buffer.concat(chunks).toString(),
    };
    requests.push(request);
    const reaction = await react(request);
    if (reaction === 'hang') return;
    if (reaction === 'drop') {
      message.socket.destroy();
      return;
    }
    if (reaction === 'cut') {
      // Promises 100 bytes, sends one, and closes only once that one is written.
      response.writeHead(200, { 'content-length': 100 }).write('{', () => message.socket.destroy());
      return;
    }
    const { status = 200, type = 'application/json', body = {} } = reaction;
    response.writeHead(status, { 'content-type': type });
    response.end(typeof body === 'string' ? body : JSON.stringify(body));
  };
  const server = createServer((message, response) => void handle(message, response));
  // Port 0 lets the system pick a free port, which is known only after listening has begun.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  return {
    url: `http://127.0.0.1:${port}`,
    requests,
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        // `close` waits for open connections, and a "hang" would keep it waiting.
        server.closeAllConnections();
      }),
  };
};
