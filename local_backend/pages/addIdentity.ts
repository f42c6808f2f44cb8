/*
 * Plays the pages where a user is picked or created and then handed back to the app. Single
 * sign-on and OAuth share one list of people and issue the same kind of pass, "identity"; they
 * differ in how the code travels back, in the query of a page here or behind the "#" of the
 * caller's address. Sign-up creates a user and passes a nonce by message, while the e-mail link
 * redeems a pass instead of issuing one.
 */
import type { FastifyInstance, FastifyReply } from 'fastify';
import { markVerified } from '../areas/profile';
import type { Backend } from '../Backend';
import { addUser, userByEmail } from '../world/accounts';
import { newCode } from '../world/Passes';
import { escapeHtml, html, link, sendPage } from './html';

/** Stand-ins for the places outside the app where people prove who they are. */
export const addIdentity = (server: FastifyInstance, backend: Backend): void => {
  const letChoose = (reply: FastifyReply, addressFor: (userId: number) => string) => {
    // Users whose password is null are left out of the choice. The caller supplies the address, so
    // one page serves both sign-in routes.
    const people = [...backend.world.users.values()].filter(({ password }) => password !== null);
    const choices = people.map(({ profile }) =>
      link(addressFor(profile.id), `Continue as ${profile.firstName ?? profile.email}`),
    );
    return sendPage(reply, html('Sign in', `<p>Your account works in all our services.</p>${choices.join('')}`));
  };

  // Single sign-on: the page comes back to /identity/done with a code.
  server.get('/identity', async (_, reply) => letChoose(reply, (id) => `/identity/${id}`));
  server.get<{ Params: { userId: string } }>('/identity/:userId', async ({ params: { userId } }, reply) => {
    const code = backend.world.passes.issue('identity', Number(userId), newCode());
    return reply.redirect(`/identity/done?code=${code}`);
  });
  server.get('/identity/done', async (_, reply) => sendPage(reply, html('Signed in', '<p>Back to the app…</p>')));

  // Accounts elsewhere, by OAuth 2: the answer stands behind the "#" of the address that the app gave.
  type Authorization = { redirect_uri: string; state: string };
  server.get<{ Querystring: Authorization }>('/authorize', async ({ query: { redirect_uri, state } }, reply) => {
    // The choice of a person is a request of its own, so both values must travel on in each link.
    // Encoding them anew keeps an "&" inside redirect_uri from starting another parameter.
    const query = new URLSearchParams({ redirect_uri, state }).toString();
    return letChoose(reply, (id) => `/authorize/${id}?${query}`);
  });
  server.get<{ Params: { userId: string }; Querystring: Authorization }>(
    '/authorize/:userId',
    async ({ params: { userId }, query: { redirect_uri, state } }, reply) => {
      const code = backend.world.passes.issue('identity', Number(userId), newCode());
      // One code serves as both tokens. The state goes back unchanged so that the caller can match
      // the answer to its request, and expires_in is a string because URLSearchParams holds text.
      const answer = { access_token: code, id_token: code, token_type: 'Bearer', expires_in: '3600', state };
      return reply.redirect(`${redirect_uri}#${new URLSearchParams(answer).toString()}`);
    },
  );

  // A sign-up page of the operator's own hands the new account over as a nonce.
  server.get<{ Querystring: { email?: string; operatorCountry?: string } }>(
    '/sign-up',
    async ({ query: { email = `driver-${newCode().slice(0, 6)}@charge.demo`, operatorCountry } }, reply) => {
      const { world } = backend;
      // This check comes before addUser, so a known address gets neither a second account nor a
      // nonce.
      if (userByEmail(world, email)) {
        return sendPage(reply, html('You have an account', '<p>Please go back to the app and sign in.</p>'));
      }
      const user = addUser(world, { email, operatorCountry });
      const nonce = world.passes.issue('nonce', user.profile.id, newCode());
      // The inner call makes the message text, the outer one turns that text into a JavaScript
      // string literal: {"nonce":"a"} becomes "{\"nonce\":\"a\"}". The receiver therefore gets a
      // string to parse, not an object.
      const message = JSON.stringify(JSON.stringify({ nonce }));
      const handOver = `(window.ReactNativeWebView ?? parent).postMessage(${message}, '*')`;
      // The script contains double quotes, which would end the onclick attribute. The browser
      // decodes the entities before it runs the script.
      const content = `<p>Your account is ready.</p><button class="choice" onclick="${escapeHtml(handOver)}">Open the app</button>`;
      return sendPage(reply, html('Welcome to Charge Demo', content));
    },
  );

  // Link of the verification e-mail. The app and the mail program both open it.
  server.get<{ Params: { code: string } }>('/public/profile/verify/email/:code', async ({ params }, reply) => {
    // "12-abc" means user 12 and code "abc". Anything after a second hyphen is dropped, and
    // without a hyphen the code is empty.
    const [userId, code = ''] = params.code.split('-');
    const user = backend.world.users.get(Number(userId));
    if (user && backend.world.passes.redeem('email', code, user.profile.id)) markVerified(backend, user, 'email');
    // The page goes by the profile, not by the redemption above. A link opened again still
    // confirms an address that is already verified, even if its pass no longer redeems.
    if (!user?.profile.email_verified_at) return sendPage(reply.status(404), html('This link has expired', ''));
    return sendPage(reply, html('E-mail address confirmed', '<p>You can return to the app.</p>'));
  });
};
