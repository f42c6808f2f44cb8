import { linkHandler } from './linkHandler';

const open = jest.fn(() => ({ opener: 'the app' }));
const assign = jest.fn();
beforeEach(() => Object.assign(globalThis, { window: { open }, location: { assign } }));
afterEach(() => jest.clearAllMocks());

test.each<[string, [number, number]]>([
  ['https://store.example/app', [1, 0]],
  ['mailto:help@charge.demo', [0, 1]],
  ['javascript:alert(document.cookie)', [0, 0]],
  [' javascript:alert(1)//https://store.example', [0, 0]],
  ['data:text/html,<script>alert(1)</script>', [0, 0]],
])('a browser opens %s: %j', async (address, [tabs, programs]) => {
  const isOpen = await linkHandler.open(address).then(
    () => true,
    () => false,
  );
  expect([open, assign].map(({ mock }) => mock.calls.length)).toEqual([tabs, programs]);
  expect([isOpen, await linkHandler.canOpen(address)]).toEqual([tabs + programs > 0, tabs + programs > 0]);
});
