import { type EmbeddedApp, EmbeddedWebAppTrigger, type Profile } from '@/backend_client';

import type { EmbeddedAppParams } from './embeddedWebAppSlice';
import { urlsMatch } from './pageAddresses';

export interface TriggerSituation {
  /** Absent until they are read. */
  apps?: EmbeddedApp[];
  profile?: Pick<Profile, 'userGroupIds'>;
  isSignedIn: boolean;
  /** The user has already seen the app that follows the sign-in. */
  isAlreadyAuthenticated: boolean;
}

const isPlanOf = ({ subscriptionPlanIds = [] }: EmbeddedApp, { subscriptionId }: EmbeddedAppParams): boolean =>
  subscriptionPlanIds.length === 0 || subscriptionPlanIds.some((id) => Number(id) === Number(subscriptionId));

const isGroupOf = ({ userGroupIds = [] }: EmbeddedApp, profile: TriggerSituation['profile']): boolean =>
  userGroupIds.length === 0 || userGroupIds.some((id) => profile?.userGroupIds?.includes(id));

/** The operator's app for a moment; of several the first. */
export const getAppsWithTriggerTypeOf = (
  apps: EmbeddedApp[] | undefined,
  trigger: EmbeddedWebAppTrigger,
  params: EmbeddedAppParams = {},
): EmbeddedApp | undefined =>
  apps?.find((app) => {
    if (trigger === EmbeddedWebAppTrigger.NoTrigger && !app.trigger)
      return !params.url || urlsMatch(params.url, app.url);
    if (trigger !== app.trigger) return false;
    return trigger !== EmbeddedWebAppTrigger.OnSubscriptionCancel || isPlanOf(app, params);
  });

const isMoment = (
  { url }: EmbeddedApp,
  { isSignedIn, isAlreadyAuthenticated }: TriggerSituation,
  trigger: EmbeddedWebAppTrigger,
  address: string,
): boolean => {
  switch (trigger) {
    case EmbeddedWebAppTrigger.Login:
      return isSignedIn && !isAlreadyAuthenticated;
    case EmbeddedWebAppTrigger.OnSignUp:
      return !isSignedIn && urlsMatch(address, url);
    case EmbeddedWebAppTrigger.NoTrigger:
      return urlsMatch(address, url);
    default:
      return true;
  }
};

/** The app that opens now, if any. */
export const appToTrigger = (
  situation: TriggerSituation,
  trigger: EmbeddedWebAppTrigger,
  params: EmbeddedAppParams = {},
): EmbeddedApp | undefined => {
  const { apps, profile } = situation;
  const app = getAppsWithTriggerTypeOf(apps, trigger, params);
  const isForThisUser = app && isGroupOf(app, profile) && isPlanOf(app, params);
  // An app for certain plans waits for the profile: until then nobody knows whose plan it is.
  const isUserKnown = profile !== undefined || !app?.subscriptionPlanIds?.length;
  return isForThisUser && isUserKnown && isMoment(app, situation, trigger, params.url ?? '') ? app : undefined;
};
