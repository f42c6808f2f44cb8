/*
 * Checks which incomplete picks are refused and with what message, and that a full set of picks is
 * stored, survives the sign-out and is later cleared.
 */
import { buildConfiguration } from '@brand/buildConfiguration';

import { Storage } from '../storage/Storage';
import { StorageKeyEnum } from '../storage/StorageKeyEnum';
import { clearDeveloperServer, type DeveloperPicks, saveDeveloperServer } from './saveDeveloperServer';

const picks: DeveloperPicks = {
  deploy: 'https://one.dev.example.org',
  endpoint: 'https://tenant.one.dev.example.org',
  deploys: ['https://one.dev.example.org'],
  endpoints: { Tenant: 'https://tenant.one.dev.example.org' },
};

/**
 * This sign-out empties the whole storage, so picks written before it would be lost and the test
 * below would fail.
 */
const means = (isSignedIn: boolean) => ({
  isSignedIn,
  signOut: jest.fn(async () => Storage.clearAllKeys()),
  showError: jest.fn(),
  restart: jest.fn(),
});

beforeEach(() => Storage.clearAllKeys());

// The last column counts sign-outs. With an empty tenant map there is nothing to ask for, so the
// call gets past both questions, signs out once and then ends in 'Invalid data'.
test.each<[string, Partial<DeveloperPicks>, string, number]>([
  ['no server', { deploy: null }, 'Server selection required.', 0],
  ['no server, list not loaded', { deploy: null, deploys: null }, 'Server selection required.', 0],
  ['no tenant', { endpoint: null }, 'Endpoint selection required.', 0],
  ['no tenant yet to pick', { endpoint: null, endpoints: {} }, 'Invalid data', 1],
])('%s', async (_, missing, error, signOuts) => {
  const given = means(true);
  await saveDeveloperServer({ ...picks, ...missing }, given);
  expect(given.showError).toHaveBeenCalledWith(error);
  expect(given.signOut).toHaveBeenCalledTimes(signOuts);
  expect(given.restart).not.toHaveBeenCalled();
  // A refused save leaves no server behind.
  expect(Storage.getKey(StorageKeyEnum.DEV_SERVER)).toBeNull();
});

test('what is picked outlives the sign-out and the restart, until it is cleared', async () => {
  buildConfiguration.backendConfiguration.discover = { echoSubdomain: 'echo' };
  const given = means(true);
  await saveDeveloperServer(picks, given);
  expect(given.restart).toHaveBeenCalledTimes(1);
  expect(Storage.getKey(StorageKeyEnum.DEV_ENDPOINT)).toBe(picks.endpoint);
  // The broadcast address has the echo subdomain in front of the server's host; the prefix is the
  // first part of the tenant's host.
  expect(Storage.getKey(StorageKeyEnum.DEV_BROADCAST)).toEqual({
    url: 'https://echo.one.dev.example.org',
    channelPrefix: 'tenant',
  });

  Storage.set(StorageKeyEnum.OPERATOR_COUNTRY, 'DE');
  clearDeveloperServer(given.restart);
  expect(Storage.getKey(StorageKeyEnum.DEV_ENDPOINT)).toBeNull();
  expect(Storage.getKey(StorageKeyEnum.OPERATOR_COUNTRY)).toBe('DE');
});
