import type { FastifyInstance } from 'fastify';
import { markVerified } from '../areas/profile';
import type { Backend } from '../Backend';
import { addUser, userByEmail } from '../world/accounts';
import { newCode } from '../world/Passes';
import { html, link } from './html';

const HTML = 'text/html; charset=utf-8';

/** Stand-ins for the places outside the app where people prove who they are. */
export const addIdentity = (server: FastifyInstance, backend: Backend): void => {
  // Single sign-on: the page comes back to /identity/done with a code.
  server.get('/identity', async (_, reply) => {
    const people = [...backend.world.users.values()].filter(({ password }) => password !== null);
    const choices = people.map(({ profile }) =>
      link(`/identity/${profile.id}`, `Continue as ${profile.firstName ?? profile.email}`),
    );
    return reply.type(HTML).send(html('Sign in', `<p>Your account works in all our services.</p>${choices.join('')}`));
  });
  server.get<{ Params: { userId: string } }>('/identity/:userId', async ({ params: { userId } }, reply) => {
    const code = backend.world.passes.issue('identity', Number(userId), newCode());
    return reply.redirect(`/identity/done?code=${code}`);
  });
  server.get('/identity/done', async (_, reply) => reply.type(HTML).send(html('Signed in', '<p>Back to the app…</p>')));

  // A sign-up page of the operator's own hands the new account over as a nonce.
  server.get<{ Querystring: { email?: string; operatorCountry?: string } }>(
    '/sign-up',
    async ({ query: { email = `driver-${newCode().slice(0, 6)}@charge.demo`, operatorCountry } }, reply) => {
      const { world } = backend;
      if (userByEmail(world, email)) {
        return reply.type(HTML).send(html('You have an account', '<p>Please go back to the app and sign in.</p>'));
      }
      const user = addUser(world, { email, operatorCountry });
      const nonce = world.passes.issue('nonce', user.profile.id, newCode());
      const message = JSON.stringify(JSON.stringify({ nonce }));
      const handOver = `(window.ReactNativeWebView ?? parent).postMessage(${message}, '*')`;
      const content = `<p>Your account is ready.</p><button class="choice" onclick='${handOver}'>Open the app</button>`;
      return reply.type(HTML).send(html('Welcome to Charge Demo', content));
    },
  );

  // Link of the verification e-mail. The app and the mail program both open it.
  server.get<{ Params: { code: string } }>('/public/profile/verify/email/:code', async ({ params }, reply) => {
    const [userId, code = ''] = params.code.split('-');
    const user = backend.world.users.get(Number(userId));
    if (user && backend.world.passes.redeem('email', code) === user.profile.id) markVerified(backend, user, 'email');
    if (!user?.profile.email_verified_at) return reply.status(404).type(HTML).send(html('This link has expired', ''));
    return reply.type(HTML).send(html('E-mail address confirmed', '<p>You can return to the app.</p>'));
  });
};
