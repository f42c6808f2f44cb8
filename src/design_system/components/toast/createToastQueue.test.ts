import { createToastQueue } from './createToastQueue';

/** A host that tells when a toast has come and gone, as the app's host does. */
const startQueue = () => {
  const log: string[] = [];
  const start = Date.now();
  const write = (event: string) => log.push(`${Date.now() - start} ${event}`);
  let timer: ReturnType<typeof setTimeout>;
  const hide = () => {
    clearTimeout(timer);
    write('gone');
    queue.onToastHide();
  };
  const queue = createToastQueue({
    show: ({ text, visibilityTime = 2000 }) => {
      write(text);
      timer = setTimeout(hide, visibilityTime);
      queue.onToastShow();
    },
    hide,
  });
  return { queue, log };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('toasts follow each other in order, each for its own time, with a gap', () => {
  const { queue, log } = startQueue();
  queue.addNotification({ type: 'info', text: 'A' });
  queue.addNotification({ type: 'error', text: 'B', visibilityTime: 4000 });
  queue.addNotification({ type: 'info', text: 'C' });
  jest.runAllTimers();
  expect(log).toEqual(['0 A', '2000 gone', '2200 B', '6200 gone', '6400 C', '8400 gone']);

  queue.addNotification({ type: 'info', text: 'D' });
  expect(log.at(-1)).toBe('8600 D');
});

test('a pressed toast goes at once, and the next one comes once', () => {
  const { queue, log } = startQueue();
  queue.addNotification({ type: 'info', text: 'A' });
  queue.addNotification({ type: 'info', text: 'B' });
  jest.advanceTimersByTime(500);
  queue.hideToast();
  jest.advanceTimersByTime(1000);
  expect(log).toEqual(['0 A', '500 gone', '700 B']);
});

test('what is asked for during the gap does not jump the queue', () => {
  const { queue, log } = startQueue();
  queue.addNotification({ type: 'info', text: 'A' });
  queue.addNotification({ type: 'info', text: 'B' });
  jest.advanceTimersByTime(2100);
  queue.addNotification({ type: 'info', text: 'C' });
  jest.runAllTimers();
  expect(log).toEqual(['0 A', '2000 gone', '2100 B', '4100 gone', '4300 C', '6300 gone']);
});

test('toasts for a user who has left aren’t shown to the next', () => {
  const { queue, log } = startQueue();
  for (const text of ['A', 'B']) queue.addNotification({ type: 'info', text });
  queue.forgetUser();
  queue.addNotification({ type: 'error', text: 'Not saved' });
  jest.runAllTimers();
  queue.addNotification({ type: 'info', text: 'Welcome' });
  expect(log).toEqual(['0 A', '2000 gone', '2200 Welcome']);
});
