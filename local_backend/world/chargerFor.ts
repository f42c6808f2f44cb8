import type { ChargingSession, PersonalChargePoint, PersonalChargePointEvse } from '@/backend_client';
import { isPlanRunning } from '../rules/isPlanRunning';
import { isRunning } from './find';
import type { HomeCharger } from './HomeCharger';
import { nameOf } from './User';
import type { Session } from './Session';
import type { World } from './World';

const nameIn = (world: World, userId: number | null): string => {
  const user = world.users.get(userId ?? 0);
  return user ? nameOf(user) : '';
};

export const usersOf = ({ ownerId, shares }: HomeCharger): number[] => [
  ...(ownerId === null ? [] : [ownerId]),
  ...shares.filter(({ record }) => !record.isPending).map(({ userId }) => userId),
];

/** The users who see the charger: its own, and those who have lost it while their car still charges there. */
export const readersOf = (charger: HomeCharger): number[] => {
  const { session } = charger;
  return [...new Set([...usersOf(charger), ...(session && isRunning(session) ? [session.userId] : [])])];
};

/** A member's session, as the charger's owner sees it. */
export const ownersViewOf = (world: World, { record, userId }: Session): ChargingSession => ({
  ...record,
  isOwner: false,
  memberName: nameIn(world, userId),
});

/** While one user charges, the others see the charger as occupied; only its owner sees by whom. */
export const evseFor = (world: World, charger: HomeCharger, userId: number): PersonalChargePointEvse[] =>
  charger.record.evses.map((evse) => {
    const { session } = charger;
    const isFree = evse.status === 'ready' || evse.status === 'preparing';
    if (!session || (isFree && session.record.status !== 'starting')) return { ...evse, session: undefined };
    if (session.userId === userId) return { ...evse, session: session.record };
    if (!isRunning(session)) return { ...evse, session: undefined };
    return {
      ...evse,
      status: 'occupied',
      session: charger.ownerId === userId ? ownersViewOf(world, session) : undefined,
    };
  });

/** A home charger as this user sees it. */
export const chargerFor = (world: World, charger: HomeCharger, userId: number): PersonalChargePoint => {
  const isOwner = charger.ownerId === userId;
  const required = charger.record.subscription?.subscriptionPlanIds;
  const held = world.users.get(charger.ownerId ?? 0)?.subscription;
  return {
    ownerHasActiveSubscription: isPlanRunning(held) && required?.includes(held.plan.id),
    ...charger.record,
    evses: evseFor(world, charger, userId),
    isOwner,
    ownerName: isOwner ? null : nameIn(world, charger.ownerId),
    ...(isOwner ? {} : { sharing: null, ble_provisioning_settings: null }),
  };
};
