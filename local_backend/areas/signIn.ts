/*
 * Handles everything by which a user gets or loses access: tokens for each grant type,
 * registration, login links, new passwords and signing out. A token request is read in steps:
 * first the client and grant type, then the fields that this type needs, which lead to a user for
 * whom tokens are granted. Links and codes are passes issued in one request and redeemed in a
 * later one. Passes, tokens, mailbox and active links all live in the world.
 */
import type { IncomingHttpHeaders } from 'node:http';
import { mixed, object, string } from 'yup';
import {
  LoginGrantTypeEnum,
  textsOf,
  type ActiveLoginLink,
  type LanguageTag,
  type TermConsentMap,
  type TokenAnswer,
} from '@/backend_client';
import type { Backend } from '../Backend';
import { forUser, type Answers } from '../http/Answers';
import { HERE } from '../http/HERE';
import { read } from '../http/read';
import { Refusal } from '../http/Refusal';
import { sendVerification } from './profile';
import { addUser, guestOf, userByEmail } from '../world/accounts';
import { newCode, newDigits } from '../world/Passes';
import type { User } from '../world/User';
import type { World } from '../world/World';

/**
 * Used for the link, its code and the lifetime told to the app, so that the three run out
 * together.
 */
const LOGIN_LINK_MINUTES = 15;
/**
 * In yup, required() on a string also turns away an empty one.
 */
const text = () => string().required();

const client = object({ client_id: text(), client_secret: text() });
/**
 * Extends the client's fields, so every token request must carry them too. Refreshing is added by
 * hand because it isn't one of the sign-in types.
 */
const grantType = client.shape({
  grant_type: mixed<LoginGrantTypeEnum | 'refresh_token'>()
    .oneOf([...textsOf(LoginGrantTypeEnum), 'refresh_token'])
    .required(),
});
const emailOnly = object({ email: text() });
const registration = client.shape({
  email: text().email(),
  password: text(),
  operatorCountry: string(),
  locale: mixed<LanguageTag>(),
  terms: mixed<TermConsentMap>(),
});

/**
 * Node gives header names in lower case, whatever the app sent.
 */
const deviceOf = (headers: IncomingHttpHeaders): string => String(headers['x-device-id'] ?? '');

/** What the app received from an identity provider: a code, or for some providers a record that holds it. */
const identityCode = (token: string): string => {
  // Plain text is the code itself. Text starting with a brace is parsed as JSON, where the access
  // token is preferred to the id token.
  if (!token.startsWith('{')) return token;
  const { accessToken, idToken } = JSON.parse(token) as { accessToken?: string; idToken?: string };
  return accessToken ?? idToken ?? '';
};

/** The user for whom a token is asked; undefined if there is none. */
const identify = (world: World, type: LoginGrantTypeEnum, body: unknown, deviceId: string): User | undefined => {
  // Redeeming names the user a pass was issued for. The kind is part of the request, so each grant
  // type looks only for its own passes.
  const byPass = (kind: 'login-link' | 'pin' | 'nonce' | 'identity', code: string) =>
    world.users.get(world.passes.redeem(kind, code) ?? 0);

  switch (type) {
    case 'password': {
      const { username, password } = read(object({ username: text(), password: text() }), body);
      const user = userByEmail(world, username);
      // An unknown name and a wrong password both give undefined, so the caller gets the same
      // refusal for either.
      return user?.password === password ? user : undefined;
    }
    case 'login-link':
      return byPass('login-link', read(object({ token: text() }), body).token);
    case 'pin':
      return byPass('pin', read(object({ pin: text() }), body).pin);
    case 'nonce':
      return byPass('nonce', read(object({ nonce: text() }), body).nonce);
    case 'third-party':
      return byPass('identity', identityCode(read(object({ token: text() }), body).token));
    case 'ad-hoc': {
      const { operatorCountry } = read(object({ operatorCountry: string() }), body);
      // A device that was a guest before gets the same account back; only a new one gets a new
      // account.
      return guestOf(world, deviceId) ?? addUser(world, { deviceId, operatorCountry });
    }
    case 'client_credentials':
      // This grant names no user, so the token request ends in the refusal for wrong details.
      return undefined;
  }
};

const grantToken = (world: World, body: unknown, deviceId: string): TokenAnswer => {
  const type = read(grantType, body).grant_type;
  // Refreshing is handled apart from the rest, as the token itself is enough and no user has to be
  // identified. Its failure is a 401, which asks for a new sign-in, while wrong details give 400.
  if (type === 'refresh_token') {
    const { refresh_token: refreshToken } = read(object({ refresh_token: text() }), body);
    const answer = world.tokens.refresh(refreshToken);
    if (!answer) throw new Refusal(401, 'Please sign in again.');
    return answer;
  }
  const user = identify(world, type, body, deviceId);
  if (!user) throw new Refusal(400, 'These sign-in details are not right.');
  // A login link that was used makes way for a new one.
  if (type === 'login-link' || type === 'pin') {
    // The user may have asked for links on several devices, so every entry whose address leads to
    // them is removed. Deleting from a Map while looping over it is allowed in JavaScript.
    for (const [device, { email }] of world.loginLinks)
      if (userByEmail(world, email) === user) world.loginLinks.delete(device);
  }
  return world.tokens.grant(user.profile.id);
};

const sendLoginLink = ({ world, clock }: Backend, email: string, deviceId: string): ActiveLoginLink => {
  const user = userByEmail(world, email);
  if (!user) throw new Refusal(422, 'There is no account with this e-mail address.');
  // Link and code are two separate passes, so using one doesn't spend the other.
  const link = world.passes.issue('login-link', user.profile.id, newCode(), LOGIN_LINK_MINUTES);
  const pin = world.passes.issue('pin', user.profile.id, newDigits(6), LOGIN_LINK_MINUTES);
  world.mailbox.send({ to: email, subject: 'Your login link', link: `${HERE}/page/login-link/${link}`, code: pin });
  const active = { email, createdAt: clock.iso(), lifetimeInMinutes: LOGIN_LINK_MINUTES };
  // There is one entry for each device, so a new request replaces the earlier one. The settings
  // for login read it from here.
  world.loginLinks.set(deviceId, active);
  return active;
};

export const signInArea = {
  createOauthToken: ({ body, headers }, { world }) => grantToken(world, body, deviceOf(headers)),

  createProfileRegister: ({ body }, backend) => {
    const { world } = backend;
    const { email, password, locale, operatorCountry, terms } = read(registration, body);
    // Has to come before addUser, or a second account with the same address would arise.
    if (userByEmail(world, email)) {
      const taken = 'This e-mail address already has an account.';
      // The text is repeated under the field's name, so that the app can show it beside the input.
      throw new Refusal(422, taken, { errors: { email: [taken] } });
    }
    const user = addUser(world, { email, password, locale, operatorCountry });
    // Without terms in the request this changes nothing, as Object.assign skips undefined.
    Object.assign(user.answeredTerms, terms);
    sendVerification(backend, user, 'email');
    // The new user is signed in at once, before the e-mail address is confirmed.
    return world.tokens.grant(user.profile.id);
  },

  createProfileRegisterCheck: () => {},

  createProfileExists: ({ body }, { world }) => ({ exists: Boolean(userByEmail(world, read(emailOnly, body).email)) }),

  createLoginLink: ({ body, headers }, backend) =>
    sendLoginLink(backend, read(emailOnly, body).email, deviceOf(headers)),

  createLogout: forUser(({ headers }, { world }) => {
    world.tokens.withdraw(headers.authorization);
  }),

  createProfileForgottenPassword: ({ body }, { world }) => {
    const { email } = read(emailOnly, body);
    const user = userByEmail(world, email);
    // With no such account nothing is sent, and the answer is the same as when there is one.
    if (user) {
      const code = world.passes.issue('password-reset', user.profile.id, newCode(), 60);
      world.mailbox.send({
        to: email,
        subject: 'Choose a new password',
        link: `${HERE}/public/password/reset/${code}`,
      });
    }
  },

  createPasswordReset: ({ body }, { world }) => {
    const form = read(object({ email: text(), password: text(), password_confirmation: text(), token: text() }), body);
    // Compared before the token is redeemed, so that a typing mistake doesn't cost the user their
    // link.
    if (form.password !== form.password_confirmation) throw new Refusal(422, 'The two passwords differ.');
    const user = userByEmail(world, form.email);
    // The user is found by the address and passed along, so a token counts only for its own
    // account. After a mistyped address the link still works.
    if (!user || !world.passes.redeem('password-reset', form.token, user.profile.id)) {
      throw new Refusal(422, 'This link is no longer valid, or belongs to another e-mail address.');
    }
    user.password = form.password;
    // Ends the existing sign-ins, so every device needs the new password.
    world.tokens.withdrawAll(user.profile.id);
  },
} satisfies Partial<Answers>;
