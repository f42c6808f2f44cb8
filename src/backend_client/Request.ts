import type { Endpoint, Method } from './endpoints/endpoint';
import { HttpError } from './http/HttpError';
import type { SDKBase } from './SDKBase';
import { type Shape, UNSOUND } from './shapes/Shape';

type Members = Readonly<Record<string, unknown>>;

/** One request of an area method: built from the endpoint's row and the method's argument, sent once. */
export class Request {
  readonly method: Method;
  readonly wrapped: 'data' | undefined;
  readonly endpoint: string;
  readonly config: { readonly params: Members; readonly isOnce?: boolean };
  readonly data: unknown;
  private readonly answer: Shape;

  constructor(endpoint: Endpoint, argument: Members) {
    this.method = endpoint.method;
    this.wrapped = endpoint.wrapped;
    this.answer = endpoint.answer;
    this.endpoint = endpoint.path.replace(/\{(\w+)\}/g, (_, name: string) => pathSegment(argument[name]));
    this.config = {
      params: Object.fromEntries(endpoint.query.map((name) => [name, argument[name]])),
      ...(endpoint.isOnce && { isOnce: true }),
    };
    this.data = argument['payload'];
  }

  async send(client: SDKBase): Promise<unknown> {
    const body = await this.ask(client);
    const answer = this.answer(this.wrapped ? (body as Members | null)?.[this.wrapped] : body);
    if (answer !== UNSOUND) return answer;
    // The error has no `response`: the caller knows as little of the outcome as if no answer had come.
    throw new HttpError('The answer is not what was asked for', {
      code: 'ERR_BAD_RESPONSE',
      config: { method: this.method, url: this.endpoint },
    });
  }

  private ask(client: SDKBase): Promise<unknown> {
    const { method, endpoint, config, data } = this;
    switch (method) {
      case 'get':
      case 'delete':
        return client[method](endpoint, config);
      case 'options':
        return client.options(endpoint, { ...config, data });
      default:
        return client[method](endpoint, data, config);
    }
  }
}

/** "." and ".." can't be escaped: addresses drop them, together with the segment before. */
const pathSegment = (value: unknown): string => {
  const segment = encodeURIComponent(String(value));
  return segment === '.' || segment === '..' ? segment.replaceAll('.', '%252E') : segment;
};
