import type { Backend } from '../Backend';
import { Refusal, refuseField } from '../http/Refusal';
import { writtenDate } from '../rules/writtenDate';
import { chargerFor, usersOf } from '../world/chargerFor';
import type { HomeCharger, Share } from '../world/HomeCharger';
import { nameOf, type User } from '../world/User';
import { tellUsers } from './homeCharger';

const LINK_SECONDS = 3600;

/** Gives the charger to a user who knows its PIN. If it is somebody else's, they have to confirm that first. */
export const claimCharger = (
  backend: Backend,
  user: User,
  charger: HomeCharger,
  { pin, confirm }: { pin: string; confirm?: boolean },
): void => {
  if (charger.pin !== pin) throw new Refusal(403, 'This PIN is not right.');
  if (charger.ownerId === user.profile.id) return;
  if (charger.ownerId !== null && !confirm) throw new Refusal(422, 'This charger is linked to another account.');
  giveUpCharger(backend, charger);
  charger.ownerId = user.profile.id;
  tellUsers(backend, charger, 'PersonalChargePointBecameAvailable');
};

/** Leaves the charger without an owner and without members. */
export const giveUpCharger = ({ broadcast }: Backend, charger: HomeCharger): void => {
  for (const userId of usersOf(charger)) {
    broadcast.toUser(userId, 'PersonalChargePointBecameUnavailable', { chargePointId: charger.id });
  }
  Object.assign(charger, { ownerId: null, shares: [] });
};

interface ShareLink {
  sharingCode: string;
  /** Unix seconds at which the owner showed the invitation. */
  timestamp: number;
}

export const requestShare = (backend: Backend, user: User, { sharingCode, timestamp }: ShareLink): void => {
  const { world, clock, broadcast } = backend;
  if (clock.now() / 1000 - timestamp > LINK_SECONDS) throw refuseField('timestamp', 'This link has expired.');
  const charger = [...world.chargers.values()].find((each) => each.sharingCode === sharingCode);
  if (!charger || charger.ownerId === null) throw refuseField('sharingCode', 'This link is unknown.');
  const userId = user.profile.id;
  if (usersOf(charger).includes(userId)) throw refuseField('sharingCode', 'You already use this charger.');
  if (charger.shares.some((share) => share.userId === userId)) return;
  const share = {
    id: world.nextId(),
    userName: nameOf(user),
    isPending: true,
    sharedOn: writtenDate(clock.now()),
  };
  charger.shares.push({ record: share, userId });
  broadcast.toUser(charger.ownerId, '.PersonalChargePointShareRequested', { chargePointId: charger.id, share });
};

export const acceptShare = ({ world, broadcast }: Backend, charger: HomeCharger, { record, userId }: Share): void => {
  record.isPending = false;
  const chargePoint = chargerFor(world, charger, userId);
  broadcast.toUser(userId, '.PersonalChargePointShareAccepted', { chargePoint });
};

/** The owner takes a share back, or its holder gives it up. */
export const endShare = ({ broadcast }: Backend, charger: HomeCharger, share: Share): void => {
  charger.shares = charger.shares.filter((each) => each !== share);
  const chargePointId = charger.id;
  broadcast.toUser(share.userId, '.PersonalChargePointShareDeletedNotifyMember', { chargePointId });
  if (charger.ownerId === null) return;
  const payload = { chargePointId, shareId: share.record.id };
  broadcast.toUser(charger.ownerId, '.PersonalChargePointShareDeletedNotifyOwner', payload);
};
