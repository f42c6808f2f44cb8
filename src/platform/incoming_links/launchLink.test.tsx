import type { launchLink as LaunchLink } from './launchLink';

const phone: { note: string | null } = { note: null };
jest.mock('expo-linking', () => ({
  getLinkingURL: () => phone.note,
  clearInitialURL: () => (phone.note = null),
}));

/** The app's code begins anew; what the phone has noted stays. */
const start = (): typeof LaunchLink => {
  jest.resetModules();
  return jest.requireActual<{ launchLink: typeof LaunchLink }>('./launchLink').launchLink;
};

test('a link outlasts a restart while it waits for a sign-in, and doesn’t open again afterwards', async () => {
  phone.note = 'host://public/invite/1';
  await start().read();
  const launchLink = start();
  expect(await launchLink.read()).toBe('host://public/invite/1');
  launchLink.forget();
  expect(await launchLink.read()).toBeNull();
  expect(await start().read()).toBeNull();
});
