import { mixed, object } from 'yup';
import type { Term, TermConsentMap } from '@/backend_client';
import { forAnyone, forUser, type Answers } from '../http/Answers';
import type { Call } from '../http/Call';
import { Page } from '../http/Page';
import { read } from '../http/read';
import { cancellationPage } from '../pages/addPlanCancellation';
import { embeddedPage } from '../pages/embeddedPage';
import { stillToAnswer } from '../rules/stillToAnswer';
import { NEWS_TERM } from '../seeds/terms';
import { found } from '../world/find';
import { operatorOf } from '../world/operatorOf';
import type { World } from '../world/World';

/** Who has no account has neither a plan nor a balance. */
const concerns = (user: Call['user'], { type }: Term): boolean =>
  user?.deviceId === null || type === 'signup' || type === 'marketing';

const termsFor = (world: World, call: Call): Term[] =>
  stillToAnswer(
    operatorOf(world, call).terms.filter((term) => concerns(call.user, term)),
    call.user,
  ).map((term) => ({
    ...term,
    // A user who has never answered an earlier version is told of no changes.
    version_summary: Object.keys(call.user?.answeredTerms ?? {}).length > 0 ? term.version_summary : null,
  }));

export const contentArea = {
  getContent: (call, { world }) => operatorOf(world, call).content,
  getContentHelpCenter: (call, { world }) => operatorOf(world, call).content.helpCenter,
  getContentFaq: (call, { world }) => operatorOf(world, call).content.faq,
  getContentTerms: forAnyone((call, { world }) => termsFor(world, call)),
  getTerms: forAnyone((call, { world }) => termsFor(world, call)),

  createTermConsent: forUser(({ body, user }) => {
    const { terms } = read(object({ terms: mixed<TermConsentMap>().required() }), body);
    Object.assign(user.answeredTerms, terms);
    user.profile.receiveNewsAndPromotions = terms[NEWS_TERM] ?? user.profile.receiveNewsAndPromotions;
  }),
  createTermConsentWithVersionId: forUser(({ path, user }) => {
    user.answeredTerms[path['version_id'] ?? ''] = true;
  }),

  getEmbeddedUrls: (call, { world }) => operatorOf(world, call).embeddedApps,
  getEmbeddedUrlTrigger: (call, backend) => {
    const app = found(operatorOf(backend.world, call).embeddedApps.find(({ id }) => String(id) === call.path['id']));
    if (app.trigger === 'on_subscription_cancel') return new Page(cancellationPage(backend, found(call.user)));
    return new Page(embeddedPage(backend, app, call.query['parameters']));
  },
} satisfies Partial<Answers>;
