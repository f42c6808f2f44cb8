// React Native's own XMLHttpRequest and WebSocket, over real sockets.
import http from 'node:http';
import { runInThisContext } from 'node:vm';
import { NativeModules, Platform } from 'react-native';
import { WebSocket as NodeSocket } from 'ws';

import { phone } from '../harness/phone';

interface Request {
  method: string;
  url: string;
  headers: Record<string, string>;
  /** A body: only text is sent on, a form with files arrives empty. */
  data: { string?: string };
}

const send = (id: number, { method, url, headers, data }: Request): void => {
  const complete = (error: string) => phone.emit('didCompleteNetworkResponse', [id, error, false]);
  const body = Buffer.from(data.string ?? '');
  const options = { method, headers: { ...headers, 'Content-Length': body.length }, agent: false };
  const request = http.request(url, options, (answer) => {
    let text = '';
    phone.emit('didReceiveNetworkResponse', [id, answer.statusCode, answer.headers, url]);
    answer.setEncoding('utf8').on('data', (chunk: string) => (text += chunk));
    answer.on('end', () => {
      phone.emit('didReceiveNetworkData', [id, text]);
      complete('');
    });
  });
  request.on('error', ({ message }) => complete(message)).end(body);
  phone.atSwitchOff(() => request.destroy());
};

let lastId = 0;
phone.fakeModule('Networking', {
  sendRequest:
    Platform.OS === 'ios'
      ? (request: Request, tellId: (id: number) => void) => {
          tellId(++lastId);
          send(lastId, request);
        }
      : (method: string, url: string, id: number, headers: [string, string][], data: Request['data']) =>
          send(id, { method, url, headers: Object.fromEntries(headers), data }),
});

const sockets = new Map<number, NodeSocket>();
phone.fakeModule('WebSocketModule', {
  connect: (url: string, _protocols: unknown, { headers }: Pick<Request, 'headers'>, id: number) => {
    const socket = new NodeSocket(url, { headers })
      .on('open', () => phone.emit('websocketOpen', { id, protocol: '' }))
      .on('message', (data: Buffer) => phone.emit('websocketMessage', { id, type: 'text', data: data.toString() }))
      .on('close', (code) => phone.emit('websocketClosed', { id, code, reason: '' }))
      .on('error', ({ message }) => phone.emit('websocketFailed', { id, message }));
    sockets.set(id, socket);
    phone.atSwitchOff(() => socket.terminate());
  },
  send: (text: string, id: number) => sockets.get(id)?.send(text),
  close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
});
Object.assign(NativeModules.BlobModule, { addWebSocketHandler() {}, removeWebSocketHandler() {} });

const own = (file: string) => jest.requireActual<{ default: unknown }>(`react-native/Libraries/${file}`).default;
Object.assign(globalThis, {
  XMLHttpRequest: own('Network/XMLHttpRequest'),
  FormData: own('Network/FormData'),
  WebSocket: own('WebSocket/WebSocket'),
});

// Expo's `fetch` is native throughout. Node's own takes its place, from outside of Jest's realm.
const nodeFetch = runInThisContext('fetch') as typeof fetch;
const fetchHere = (address: string | URL, options?: RequestInit): Promise<Response> =>
  /^http:\/\/(localhost|127\.0\.0\.1)[:/]/.test(String(address))
    ? nodeFetch(address, options)
    : Promise.reject(new TypeError(`Nobody answers at ${String(address)}`));
Object.defineProperty(globalThis, 'fetch', { value: fetchHere, configurable: true, writable: true });

phone.fakeModule('RNCNetInfo', {
  getCurrentState: async () => ({
    type: 'wifi',
    isConnected: true,
    // iOS doesn't tell whether the internet can be reached.
    ...(Platform.OS === 'android' && { isInternetReachable: true }),
    details: {},
  }),
});
