import type { FastifyInstance } from 'fastify';
import type { Backend } from '../Backend';
import { HERE } from '../http/HERE';
import { cancelPlan } from '../lives/subscription';
import { found } from '../world/find';
import { newCode } from '../world/Passes';
import type { User } from '../world/User';
import { html, link } from './html';

const PATH = '/embedded/cancel';

/** In a browser the app sees only this first page's links. So the page stays until it follows the closing one. */
const STAY = `<script>
const [cancel, done] = document.links;
cancel.onclick = (event) => {
  event.preventDefault();
  fetch(cancel.href, { mode: 'no-cors' }).then(() => done.click());
};
</script>`;

/** The operator's own app for those who want to leave their plan. */
export const cancellationPage = ({ world }: Backend, user: User): string => {
  const pass = world.passes.issue('cancellation', user.profile.id, newCode());
  return html(
    'Sorry to see you go',
    link(`${HERE}${PATH}/confirm?pass=${pass}`, 'Cancel my plan') + link(`${HERE}${PATH}/done`, 'Keep it', true) + STAY,
  );
};

export const addPlanCancellation = (server: FastifyInstance, backend: Backend): void => {
  server.get<{ Querystring: { pass?: string } }>(`${PATH}/confirm`, async ({ query: { pass = '' } }, reply) => {
    const { passes, users } = backend.world;
    cancelPlan(backend, found(users.get(passes.redeem('cancellation', pass) ?? 0)));
    return reply.redirect(`${PATH}/done`);
  });
};
