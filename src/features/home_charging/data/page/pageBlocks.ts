import {
  type ChargingSession,
  type PersonalChargePoint,
  type PersonalChargePointEvse,
  PersonalTypeEnum,
  type UserSubscription,
} from '@/backend_client';
import { isSessionUnderWay } from '@/features/active_session/data/ongoing/sessionStage';
import { isKrakenFlexManaged } from '@/features/charger_configuration/data/isKrakenFlexManaged';
import { isWifiSetupSupported } from '@/features/charger_configuration/data/isWifiSetupSupported';

import { isCurrentlyUpdating } from '../firmware/firmwareRules';
import { type HomeCharger, isOwnHomeSession } from '../homeChargerRules';
import { isSameZone } from './isSameZone';
import { isKnownStatus, type TileState } from './statusTile';

export interface PageFacts {
  charger: HomeCharger;
  /** Whether a reboot is being requested. */
  isRebooting: boolean;
  /** Whether the user lacks every plan that the charger accepts; `undefined` until that is known. */
  needsSubscription: boolean | undefined;
  hasCostCurrency: boolean;
  /** `undefined` until the shares are read. */
  isSharePending: boolean | undefined;
  isFirmwareUpdateAvailable: boolean;
  deviceTimeZone: string;
}

export type PageBlock =
  | 'session'
  | 'tile'
  | 'outsideManagement'
  | 'ownerStop'
  | 'memberFees'
  | 'pendingShare'
  | 'options'
  | 'subscription'
  | 'optimisedTariff'
  | 'smartCharging'
  | 'statistics'
  | 'pricing'
  | 'wifiSetup'
  | 'otherTimeZone'
  | 'firmwareOffer'
  | 'notices';

type Statuses = readonly (TileState['status'] | undefined)[];
const IN_SESSION: Statuses = ['charging', 'suspended', 'finishing'];
const IDLE: Statuses = ['ready', 'preparing'];
const NEEDS_WORDS: Statuses = ['no_connection', 'fault', 'unavailable', 'finishing'];

/** Whether nobody charges at this EVSE. */
export const isIdle = (evse: PersonalChargePointEvse | undefined): boolean => IDLE.includes(evse?.status);

/** If the app doesn't know the EVSE's state, the session's own counts: else nobody could stop it. */
const isInSession = ({ status }: PersonalChargePointEvse, session: ChargingSession): boolean =>
  isKnownStatus(status) ? IN_SESSION.includes(status) : isSessionUnderWay(session);

/** The user's own session, while it occupies the EVSE. */
export const ownSessionAt = (evse: PersonalChargePointEvse | undefined): ChargingSession | undefined =>
  evse?.session && isInSession(evse, evse.session) && isOwnHomeSession(evse.session) ? evse.session : undefined;

export const doesOwnerCoverChargingCosts = (charger: PersonalChargePoint): boolean =>
  Boolean(charger.subscription?.subscriptionRequired && charger.ownerHasActiveSubscription && charger.evses[0]?.tariff);

/** Whether the user pays the session. A charger's owner also finds those of members in the history. */
export const isUsersToPay = (session: ChargingSession, charger: PersonalChargePoint | undefined): boolean =>
  isOwnHomeSession(session) || (charger !== undefined && doesOwnerCoverChargingCosts(charger));

/** Whether a member can't charge because the owner lacks the subscription. */
export const lacksOwnersSubscription = (charger: PersonalChargePoint): boolean =>
  !charger.isOwner && Boolean(charger.subscription?.subscriptionRequired) && !charger.ownerHasActiveSubscription;

export const needsSubscription = (
  requiredPlanIds: readonly number[] | null | undefined,
  held: UserSubscription | null | undefined,
): boolean => {
  if (!requiredPlanIds?.length) return false;
  if (!held?.plan || !requiredPlanIds.includes(held.plan.id)) return true;
  return Boolean(held.hasFailedPayment) || held.status === 'expired' || held.status === 'suspended';
};

/** What the page of a charger shows, from top to bottom. */
export const pageBlocks = ({ charger, isRebooting, ...facts }: PageFacts): PageBlock[] => {
  if (charger.isTakenAway) return ['session'];
  const { isOwner, timezone } = charger;
  const [evse] = charger.evses;
  const isSessionShown = !isRebooting && ownSessionAt(evse) !== undefined;
  const isReady = !isRebooting && isIdle(evse);
  const mustSubscribe = isOwner && !isSessionShown && facts.needsSubscription;
  const offersSmartCharging =
    isReady && !mustSubscribe && Boolean(charger.allowed_smart_charging_modes?.length) && !isKrakenFlexManaged(charger);
  const isOptimised = evse?.tariff?.type === PersonalTypeEnum.OptimisedDynamicPricing;
  const awaitsWifi = isWifiSetupSupported(charger) && !charger.ble_provisioning_settings?.provisioning_timestamp;

  const blocks: [PageBlock, unknown][] = [
    ['session', isSessionShown],
    ['tile', !isSessionShown],
    ['outsideManagement', charger.isExternallyManaged],
    ['ownerStop', isOwner && evse?.status === 'occupied' && evse.session],
    ['memberFees', !isOwner && doesOwnerCoverChargingCosts(charger)],
    ['pendingShare', isOwner && facts.isSharePending && !isSessionShown],
    ['options', isRebooting || NEEDS_WORDS.includes(evse?.status)],
    ['subscription', mustSubscribe],
    ['optimisedTariff', offersSmartCharging && isOptimised],
    ['smartCharging', offersSmartCharging && !isOptimised],
    ['statistics', !isSessionShown && !mustSubscribe],
    ['pricing', isReady && facts.hasCostCurrency && evse?.tariff],
    ['wifiSetup', isOwner && awaitsWifi && evse?.status === 'no_connection' && !isRebooting],
    ['otherTimeZone', isOwner && !mustSubscribe && timezone && !isSameZone(timezone, facts.deviceTimeZone)],
    ['firmwareOffer', isOwner && !mustSubscribe && facts.isFirmwareUpdateAvailable && !isCurrentlyUpdating(charger)],
    ['notices', true],
  ];
  // Until it is known what is above a switch, the switch doesn't show: it would move away from under the finger.
  const isUndecided = facts.needsSubscription === undefined || facts.isSharePending === undefined;
  const settled = isUndecided
    ? blocks.slice(
        0,
        blocks.findIndex(([block]) => block === 'pendingShare'),
      )
    : blocks;
  return settled.filter(([, isShown]) => isShown).map(([block]) => block);
};
