/*
 * Checks what the two hooks of `reporterOver` strip from reports and breadcrumbs. A faked client
 * is enough: the start function keeps the hook it is given, and the test then calls it by hand.
 */
import type { Breadcrumb, Event } from '@bugsnag/js';

import { reporterOver } from './reporterOver';

test('a report tells no code of the link that opened its page', () => {
  let prepare: (event: Event) => boolean = () => false;
  const client = { isStarted: () => true, notify: jest.fn(), leaveBreadcrumb: jest.fn() };
  reporterOver(client, ({ onError }) => {
    prepare = onError;
  }).start({
    apiKey: 'key',
    codeBundleId: '',
    // This answer comes back from the hook, so the true below shows that the report would be sent.
    shouldSend: () => true,
    withoutSecrets: (address) => address.replace('C0DE', '…'),
  });
  // The hook maps over `errors`, so the list has to be there even when empty.
  const event = { errors: [], request: { url: 'https://a.example/link/C0DE' }, context: '/link/C0DE' };
  expect(prepare(event as unknown as Event)).toBe(true);
  expect(event).toMatchObject({ request: { url: 'https://a.example/link/…' }, context: '/link/…' });
});

test('a note of a press leaves out what was pressed', () => {
  let prepare: (breadcrumb: Breadcrumb) => void = () => {};
  const client = { isStarted: () => true, notify: jest.fn(), leaveBreadcrumb: jest.fn() };
  reporterOver(client, ({ onBreadcrumb }) => {
    prepare = onBreadcrumb;
  }).start({ apiKey: 'key', codeBundleId: '', shouldSend: () => true, withoutSecrets: String });
  const metadata = { targetText: 'anna@charge.demo', targetSelector: 'DIV' };
  prepare({ message: 'UI click', type: 'user', timestamp: new Date(), metadata });
  // The hook deletes the text from the very object it was given; the selector stays.
  expect(metadata).toEqual({ targetSelector: 'DIV' });
});
