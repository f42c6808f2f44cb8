/*
 * Tests how a developer's stored server choice and the build's own values combine into the API
 * host and realtime settings, and when a change restarts the app. The tests share the storage and
 * the build configuration, which are set afresh before each. The last table covers how addresses
 * are shown and which are offered.
 */
import { buildConfiguration } from '@brand/buildConfiguration';

import { restartApp } from '@/platform/restart/restartApp';

import { Storage } from '../storage/Storage';
import { DevEndpointsService } from './DevEndpointsService';
import { DevEndpointsStorage } from './DevEndpointsStorage';

// Replaced so that restarts can be counted without one happening.
jest.mock('@/platform/restart/restartApp', () => ({ restartApp: jest.fn() }));

const build = buildConfiguration.backendConfiguration;

beforeEach(() => {
  jest.clearAllMocks();
  Storage.clearAllKeys();
  build.schema = 'https';
  build.host.private = 'api.example.org';
  build.broadcast = { channel: 'built', endpoint: 'https://ws.example.org' };
  build.discover = {
    echoSubdomain: 'echo',
    domain: '.dev.example.org',
    localDomain: '.test.example.org',
    localPrefix: 'local.',
  };
});

/**
 * Stores all three parts of a choice: the endpoint gives the API host, and the realtime override
 * counts only beside a stored server and endpoint. The `/path` shows that the host is cut off
 * before it.
 */
const choose = (url: string, channelPrefix: string) => {
  DevEndpointsStorage.setDevServer('https://one.dev.example.org');
  DevEndpointsStorage.setDevEndpoint('https://tenant.one.dev.example.org/path');
  DevEndpointsStorage.setBroadcastConfig({ url, channelPrefix });
};

test('a developer’s choice counts only where there is discovery', () => {
  choose('https://echo.one.dev.example.org', 'tenant');
  expect(DevEndpointsService.getApiHost()).toBe('https://tenant.one.dev.example.org');
  expect(DevEndpointsService.getBroadcastSettings()).toEqual({
    channel: 'tenant',
    endpoint: 'https://echo.one.dev.example.org',
  });
  // The choice is still stored here, but without an `echoSubdomain` it is ignored.
  build.discover = { echoSubdomain: '' };
  expect(DevEndpointsService.getApiHost()).toBe('https://api.example.org');
  expect(DevEndpointsService.getBroadcastSettings()).toEqual(build.broadcast);
});

test('a chosen address without a host, and empty realtime settings, leave the build’s own', () => {
  choose('', '');
  DevEndpointsStorage.setDevEndpoint('tenant');
  expect(DevEndpointsService.getApiHost()).toBe('https://api.example.org');
  expect(DevEndpointsService.getBroadcastSettings()).toEqual(build.broadcast);
});

test('the server’s realtime settings restart the app until they hold, and never for what is empty', () => {
  choose('https://old.example.org', 'tenant');
  // The empty prefix keeps `tenant` while the new address is stored, which causes the one restart.
  DevEndpointsService.setBroadcastSettings({ url: 'https://new.example.org', channelPrefix: '' });
  expect(restartApp).toHaveBeenCalledTimes(1);
  // The same settings now equal the stored ones, so nothing is written. Without that comparison,
  // an app that gets them again after each start would restart forever.
  DevEndpointsService.setBroadcastSettings({ url: 'https://new.example.org', channelPrefix: '' });
  // Empty or absent settings are filled from the current ones, and so count as no change.
  DevEndpointsService.setBroadcastSettings({ url: '', channelPrefix: '' });
  DevEndpointsService.setBroadcastSettings(null);
  expect(restartApp).toHaveBeenCalledTimes(1);
  expect(DevEndpointsService.getBroadcastSettings()).toEqual({
    endpoint: 'https://new.example.org',
    channel: 'tenant',
  });
});

// Names are lowercased before they are compared, so `Ephemeral-7` is recognised and not offered.
// `local.ann.test.example.org` loses its prefix and its ending and shows as `Local: ann`; without
// the prefix the whole host is shown. An address without a scheme is offered whatever its name.
test.each([
  ['https://One.dev.example.org', 'one', true],
  ['https://local.ann.test.example.org', 'Local: ann', true],
  ['https://ann.test.example.org', 'ann.test.example.org', true],
  ['https://Ephemeral-7.dev.example.org', 'ephemeral-7', false],
  ['bare', 'bare', true],
  ['', '', true],
])('%s shows as "%s"; offered: %s', (address, name, isOffered) => {
  expect(DevEndpointsService.getServerName(address)).toBe(name);
  expect(DevEndpointsService.filterDeploys(address)).toBe(isOffered);
});
