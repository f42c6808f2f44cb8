import { api } from '@/app/cache/api';
import { ProfileApiTag, ReservationApiTag, SessionApiTag, SubscriptionsApiTag } from '@/app/cache/tags';
import { tell } from '@/app/cache/tell';
import type { PrivateSubscription } from '@/backend_client';
import {
  takeAutochargeAuthorization,
  takeChangedSession,
  takeEndedSession,
  takeSessionReceipt,
} from '@/features/active_session/data/sessionNews';
import { setActiveSessionEvseErrorCode } from '@/features/active_session/data/sessionSlice';
import { setRfIdTagBeingSetUp } from '@/features/charging_ids/data/RfIdEndpoints';
import { ReservationEndpoints } from '@/features/locations/data/reservations/ReservationEndpoints';
import { updateUserBalance } from '@/features/payments/data/wallet/updateUserBalance';
import { changeProfile } from '@/features/profile/data/ProfileEndpoints';
import { updateUserSubscription } from '@/features/subscriptions/data/SubscriptionsEndpoints';

import type { HandlersOf } from './EventHandlers';

const { invalidateTags } = api.util;

/** Read again after each session, wherever the driver is. A plan's settings tell how much free energy is left. */
const CHANGED_BY_CHARGING = [
  SessionApiTag.GetIdleFeeEligibleSession,
  SessionApiTag.GetProfileSessionHistory,
  SessionApiTag.GetProfileSessionStats,
  SubscriptionsApiTag.SubscriptionSettings,
];

/** What the backend tells a user of sessions, money, cards and their own profile. */
export const PrivateChannelsService = {
  listenToSessionChanged: ({ session }, dispatch) => {
    if (session) dispatch(takeChangedSession(session));
  },

  listenToSessionEnded: ({ session }, dispatch) => {
    if (!session) return;
    dispatch(takeEndedSession(session));
    dispatch(invalidateTags([ProfileApiTag.Profile, ...CHANGED_BY_CHARGING]));
  },

  listenToBalanceChanged: ({ balance, currency }, dispatch) => {
    if (balance !== undefined && currency) dispatch(updateUserBalance({ balance, currency }));
  },

  listenToSessionStatusErrorCode: ({ error_code: errorCode }, dispatch) => {
    if (errorCode) dispatch(setActiveSessionEvseErrorCode(errorCode));
  },

  /** Any time will do: the app only asks whether there is one. */
  listenToVerificationProfileComplete: ({ type }, dispatch) => {
    const now = String(Date.now());
    if (type === 'email') dispatch(changeProfile({ email_verified_at: now }));
    if (type === 'phone') dispatch(changeProfile({ phone_verified_at: now }));
    dispatch(invalidateTags([SessionApiTag.CheckCanSessionStart]));
  },

  listenToReservationChanged: ({ reservation }, dispatch) => {
    dispatch(tell(ReservationEndpoints.endpoints.getActiveReservation, undefined, () => ({ ...reservation })));
  },

  /** The event doesn't say for which EVSE. */
  listenToReservationRestrictionLifted: (_, dispatch) => {
    dispatch(invalidateTags([ReservationApiTag.ReservationRestriction]));
  },

  /** Without a card in the event, the one that was read belongs to someone else already. */
  listenToRegisteredRfId: ({ rfidCard }, dispatch) => {
    dispatch(setRfIdTagBeingSetUp(rfidCard ?? { id: null }));
  },

  listenToSubscriptionUpdated: ({ updatedUserSubscription }, dispatch) => {
    if (updatedUserSubscription) dispatch(updateUserSubscription(updatedUserSubscription));
  },

  listenToAllSessionReceiptsAreIssued: ({ sessionId, receiptUrl }, dispatch) => {
    if (sessionId && receiptUrl) dispatch(takeSessionReceipt(sessionId, receiptUrl));
  },

  listenToAutochargeAuthorizationDetected: ({ idTag }, dispatch) => {
    if (idTag) dispatch(takeAutochargeAuthorization({ idTag }));
  },
} satisfies HandlersOf<PrivateSubscription>;
