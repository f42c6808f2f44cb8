/*
 * Answers the app's requests for settings, mostly by finding the operator that belongs to the call
 * and returning one part of its configuration. A few answers are adapted to the caller: open
 * terms, the user's choice about news, subscriptions and a login link that is still valid. Those
 * are built as new objects, because the operator's settings are shared by all calls.
 */
import { forAnyone, forUser, type Answers } from '../http/Answers';
import { stillToAnswer } from '../rules/stillToAnswer';
import { found } from '../world/find';
import { operatorOf } from '../world/operatorOf';
import { subscriptionSettings } from './subscriptions';

export const settingsArea = {
  getSettingOperator: (_, { world }) => world.setup,

  getSettingOperatorByOperatorId: forAnyone((call, { world }) => {
    // Looks among the settings of other operators kept by the caller's own operator; an unknown id
    // ends the request.
    const settings = found(operatorOf(world, call).crossOperator[call.path['operatorId'] ?? '']);
    return { data: { ...settings, terms: stillToAnswer(settings.terms ?? [], call.user) } };
  }),

  getSettingGlobal: forAnyone((call, { world }) => {
    const { global } = operatorOf(world, call);
    const isReceiveNewsAndPromoEnabled = call.user?.profile.receiveNewsAndPromotions;
    // Undefined means that nobody is signed in or no choice is recorded, and the shared settings
    // go out unchanged. A stored false is a choice and is passed on.
    if (isReceiveNewsAndPromoEnabled === undefined) return global;
    const userSettings = { ...global.features?.userSettings, isReceiveNewsAndPromoEnabled };
    // Both nested levels are copied; writing into the features directly would show one user's
    // choice to everyone.
    return { ...global, features: { ...global.features, userSettings } };
  }),
  getSettingPayments: (call, { world }) => operatorOf(world, call).payments,
  // Gives the same payment settings as the request above, under a second name.
  getBillingSettings: (call, { world }) => operatorOf(world, call).payments,
  getSettingUser: forUser((call, { world }) => ({ profileFields: operatorOf(world, call).profileFields })),
  getSettingLocalization: (call, { world }) => operatorOf(world, call).localization,
  getSettingPersonalCharging: (call, { world }) => operatorOf(world, call).personalCharging,
  getSettingSubscriptions: forUser((call, backend) =>
    subscriptionSettings(backend, operatorOf(backend.world, call), call.user),
  ),
  getSettingAutoCharge: (call, { world }) => operatorOf(world, call).autoCharge,
  getSettingBrand: (call, { world }) => operatorOf(world, call).brand,
  getSettingMapSearch: (call, { world }) => operatorOf(world, call).mapSearch,

  getSettingLoginAndSignup: (call, { world, clock }) => {
    // The sign-in handlers store the link under this same header, so only the device that asked
    // for it sees it.
    const sent = world.loginLinks.get(String(call.headers['x-device-id'] ?? ''));
    // Minutes become milliseconds: a link sent at 10:00 for 15 minutes lives until just before
    // 10:15 on the backend's clock.
    const isAlive = sent && Date.parse(sent.createdAt) + sent.lifetimeInMinutes * 60_000 > clock.now();
    return { ...operatorOf(world, call).login, activeLoginLink: isAlive ? sent : null };
  },
} satisfies Partial<Answers>;
