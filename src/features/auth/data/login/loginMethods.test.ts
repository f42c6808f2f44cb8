/*
 * Checks the screen that a sign-in begins with, its greeting, and when a login link must be sent.
 * The link cases count "now" in minutes from one fixed creation time, so their results don't
 * depend on the real clock.
 */
import type { AuthenticationType } from '@/backend_client';

import { getInitialRouteName } from './getInitialRouteName';
import { canUseLoginLink, canUsePassword, getTitleTranslation, mustSendLoginLink } from './loginMethods';

const createdAt = '2026-12-26T09:30:00Z';
const after = (minutes: number) => Date.parse(createdAt) + minutes * 60_000;
const link = { createdAtLoginLink: createdAt, lifetimeInMinutes: 15 };

test.each([
  [{ loginType: 'login_link', ...link, shouldShowLogoutScreen: true }, 'Logout'],
  [{ loginType: 'login_link', ...link }, 'LoginLinkConfirmation'],
  [{ loginType: 'login_link', ...link, lifetimeInMinutes: 2 }, 'Login'],
  [{ loginType: 'login_link' }, 'Login'],
  [{ loginType: 'login_link_and_password', ...link }, 'Login'],
  [{ loginType: 'sso', ssoProviderType: 'auth0' }, 'SsoAuth0Login'],
  [{ loginType: 'sso', ssoProviderType: 'tuvo' }, 'SsoTuvoLogin'],
  [{ loginType: 'sso' }, 'Login'],
  [{}, 'Login'],
] as const)('%j begins with %s', (way, screen) => {
  // At two minutes, a lifetime of 15 leaves 13, but one of 2 has just run out, so that row falls
  // back to Login.
  expect(getInitialRouteName(way, after(2))).toBe(screen);
});

test.each<[AuthenticationType | undefined, string]>([
  ['none', 'login:welcome-back-with-password-title'],
  ['login_link_and_password', 'login:welcome-back-with-password-or-link-title'],
  ['login_link', 'login:welcome-back-with-login-link-title'],
  ['sso', 'login:welcome-back-with-login-link-title'],
  [undefined, 'login:welcome-back-with-login-link-title'],
])('%s greets with %s', (loginType, title) => {
  // "sso" and an unknown type allow neither way in; they still get the login link title, as having
  // no password decides first.
  expect(getTitleTranslation(canUsePassword(loginType), canUseLoginLink(loginType))).toBe(title);
});

test.each([
  ['to this address, alive', 'Anna@charge.demo', 2, false],
  ['to this address, expired', 'anna@charge.demo', 15, true],
  ['to another address', 'ben@charge.demo', 2, true],
])('a link sent %s', (_, email, minutes, isSent) => {
  const active = { email: 'anna@charge.demo', createdAt, lifetimeInMinutes: 15 };
  // Anna@ and anna@ count as one address. After 15 of 15 minutes no seconds remain, so a new link
  // is due.
  expect(mustSendLoginLink(email, active, after(minutes))).toBe(isSent);
  expect(mustSendLoginLink(email, null)).toBe(true);
});
