import type { PaymentMethodIntent, PspStatusEnum } from '@/backend_client';
import { crashReporter } from '@/platform/crash_reports/crashReporter';

import type { ProcessorType } from '../processor/processorRules';
import { followMethodPage, type PageOwner } from './followMethodPage';

const PAGE = 'https://pay.example/card?token=secret#secret';
const DONE = 'https://pay.example/done';
const INTENT = { transaction_id: 7, redirectUrl: PAGE, successUrl: DONE, waitForSuccessUrl: true };
const ABORT = { code: -6, description: 'net::ERR_CONNECTION_ABORTED', url: PAGE, isLoading: false };

const breadcrumb = jest.spyOn(crashReporter, 'leaveBreadcrumb').mockReturnValue();
const report = jest.spyOn(crashReporter, 'report').mockReturnValue();

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => {
  jest.useRealTimers();
  expect(JSON.stringify([breadcrumb.mock.calls, report.mock.calls])).not.toContain('secret');
});

/** `done` lists what the page's owner was asked to do, in order. */
const open = (processor: ProcessorType = 'Worldline', intent: PaymentMethodIntent = INTENT, status?: PspStatusEnum) => {
  const done: string[] = [];
  const owner: PageOwner = {
    show: (stage) => done.push(stage),
    submit: (message) => done.push(message ? `save ${message.brand}` : 'save'),
    leave: () => done.push('leave'),
    markFailed: (_, { failureReason }) => done.push(failureReason),
    readStatus: () => (status ? Promise.resolve(status) : Promise.reject(new Error('No answer'))),
  };
  const page = followMethodPage(intent, processor, owner);
  return { ...page, done, stop: page.start() };
};

test('the success address saves once, but not while a form is posted to it', () => {
  const { onNavigation, done } = open();
  onNavigation({ url: PAGE, isLoading: false });
  onNavigation({ url: DONE, isLoading: true, navigationType: 'formsubmit' });
  expect(done).toEqual([]);
  for (let event = 0; event < 3; event += 1) onNavigation({ url: `${DONE}?ok`, isLoading: false });
  jest.runAllTimers();
  expect(done).toEqual(['processing', 'save']);
});

test('without a success address no page is the end', () => {
  const { onNavigation, done } = open('Worldline', { ...INTENT, successUrl: '' });
  onNavigation({ url: PAGE, isLoading: false });
  expect(done).toEqual([]);
});

test('of a page that reports by message only a whole, good message counts', () => {
  const { onNavigation, onMessage, done } = open('QorPay');
  const good = { code: 'GW00', request_id: '1', profile_id: '2', brand: 'Visa' };
  const say = (message: unknown) => onMessage({ text: JSON.stringify(message), url: '' });
  onNavigation({ url: DONE, isLoading: false });
  [null, 'hello', { ...good, code: 'GW01' }, { ...good, brand: '' }].forEach(say);
  expect(done).toEqual([]);
  [good, good, good].forEach(say);
  expect(done).toEqual(['processing', 'save Visa']);
});

test('the first page must load within thirty seconds', () => {
  const [slow, inTime, closed] = [open(), open(), open()];
  jest.advanceTimersByTime(29_999);
  inTime.onLoadEnd();
  closed.stop();
  expect(slow.done).toEqual([]);
  jest.advanceTimersByTime(1);
  expect([slow.done, inTime.done, closed.done]).toEqual([['failed', 'network_timeout', 'leave'], [], []]);
});

test.each([
  [{ statusCode: 500 }, 'http_error'],
  [{ statusCode: 0 }, 'network_timeout'],
  [{ code: -1002, domain: 'NSURLErrorDomain' }, 'invalid_payment_url'],
  [{ code: -1009, domain: 'NSURLErrorDomain' }, 'platform_error'],
  [{ code: -2, description: 'SSL Error' }, 'platform_error'],
  [{ code: -2 }, 'webview_error'],
  [{ code: -6 }, 'webview_error'],
])('the failure %j is reported once, as %s', (failure, reason) => {
  const { onHttpError, onLoadError, done } = open('HyperPay');
  const event = { description: '', url: PAGE, isLoading: false, ...failure };
  if ('statusCode' in event) onHttpError(event);
  else onLoadError(event);
  onHttpError({ statusCode: 404, description: '', url: PAGE });
  jest.runAllTimers();
  expect(done).toEqual(['failed', reason, 'leave']);
});

test('without a transaction there is no time-out, and nothing to report', () => {
  const { onHttpError, done } = open('Worldline', { redirectUrl: PAGE });
  jest.runAllTimers();
  onHttpError({ statusCode: 500, description: '', url: PAGE });
  expect(done).toEqual(['failed', 'leave']);
});

test.each<[PspStatusEnum | undefined, string[]]>([
  ['successful', ['processing', 'processing', 'save']],
  ['pending', ['processing', 'page', 'failed']],
  ['rejected', ['processing', 'failed']],
  [undefined, ['processing', 'failed']],
])('a connection aborted twice, of which the backend says %s', async (status, expected) => {
  const { onLoadError, done } = open('Valina', INTENT, status);
  onLoadError(ABORT);
  await jest.runAllTimersAsync();
  onLoadError(ABORT);
  expect(done).toEqual(expected);
});

test('a connection aborted at the success address saves without asking', () => {
  const { onLoadError, done } = open();
  onLoadError({ ...ABORT, url: DONE });
  expect(done).toEqual(['processing', 'save']);
});
