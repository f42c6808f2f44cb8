/*
 * Decides whether a user may start at an EVSE, by throwing a Refusal for the first rule that is
 * broken and returning nothing if all hold. The order decides which message the user sees: debts,
 * running sessions, the tariff, the profile, the state of the EVSE and, unless charging is free,
 * the payment. Each of these looks only at the present state of the world and changes nothing. New
 * rules need a place in this order and a status that the app can tell apart.
 */
import type { PaymentMethod, ProfileFieldName } from '@/backend_client';
import type { Backend } from '../Backend';
import { Refusal } from '../http/Refusal';
import { balanceOf } from '../lives/wallet';
import { heldBy } from '../lives/reservation';
import { isBalanceAlone, mayGuestsStart, mayPay, methodsOf } from '../rules/payers';
import { isRunning, type FoundEvse } from '../world/find';
import { operatorIn } from '../world/operatorOf';
import type { Operator } from '../world/Operator';
import type { Session } from '../world/Session';
import type { User } from '../world/User';

/**
 * A number is the id of a payment method. With undefined the user chose nothing, and the balance
 * has to cover the start.
 */
export type PaymentChoice = number | 'bank_transfer' | 'wallet' | undefined;

const MOST_AT_ONCE = 2;

/** The last car may still be plugged in after its session, and its driver may start again. */
export const isPluggedIn = ({ status }: FoundEvse['evse']): boolean => status === 'finishing' || status === 'occupied';

/**
 * An amount that is missing or zero leaves nothing to pay, so such a session does not block the
 * user even if its payment failed.
 */
export const isUnpaid = ({ record }: Session): boolean =>
  (record.paymentStatus === 'failed' || record.paymentStatus === 'partially_paid') && Number(record.amountDue) > 0;

/** Throws why a start is refused. By the refusal's status the app knows what to show. */
export const refuseStart = (backend: Backend, user: User, found: FoundEvse, payment: PaymentChoice): void => {
  const { world } = backend;
  const { evse, place } = found;
  const operator = operatorIn(world, place.country);
  const tariff = world.tariffs.get(evse.tariffId ?? 0);
  // An EVSE without a tariff counts as free, so its payment is not checked.
  const isFree = !tariff || tariff.priceType === 'free';
  const sessions = [...world.sessions.values()].filter((session) => session.userId === user.profile.id);

  // The newest unpaid session is taken, and its id goes along so that the app can open it.
  const unpaid = sessions.findLast(isUnpaid);
  if (unpaid) throw new Refusal(402, 'Please pay your last session first.', { sessionId: unpaid.record.id });
  // Sessions marked as personal don't count. With two others running, a third start is refused.
  if (sessions.filter((session) => isRunning(session) && !session.record.isPersonal).length >= MOST_AT_ONCE) {
    throw new Refusal(409, 'You are already charging.');
  }
  // A user with a deviceId is a guest and also needs a tariff that guests may start on. Without a
  // tariff, neither condition can refuse.
  if (
    tariff?.priceType === 'charging not allowed' ||
    (user.deviceId !== null && tariff && !mayGuestsStart(tariff, operator.payments))
  ) {
    throw new Refusal(408, 'You may not charge here.');
  }
  // Guests have no profile to fill in, so they skip this check.
  if (user.deviceId === null) refuseProfile(operator, user);
  // A reservation opens only the very EVSE that it was made for.
  const isHeldByUser = heldBy(backend, user)?.record.id === evse.reservationId;
  // The last session at this EVSE tells whose car is plugged in. If someone else has charged there
  // since, the user's earlier session no longer counts.
  const isOwnCar =
    isPluggedIn(evse) &&
    [...world.sessions.values()].findLast(({ evseId }) => evseId === evse.id)?.userId === user.profile.id;
  // An EVSE that is not available can still start for the user who reserved it or whose car is
  // still plugged in.
  if (!evse.isAvailable && !(evse.status === 'reserved' && isHeldByUser) && !isOwnCar) {
    throw new Refusal(404, 'This charger can’t start right now.');
  }
  if (!isFree) refusePayment(operator, user, found, payment);
};

const LEVELS_TO_FILL: unknown[] = ['required', 'verified', 'verified_unique'];

const refuseProfile = ({ profileFields: { fields, flags } }: Operator, { profile }: User): void => {
  // The limit is a setting among the field levels. It is taken out so that it is not mistaken for
  // a field to fill in.
  const { limitChargingWhenProfileIncomplete: limit, ...levels } = fields;
  // Here a field only has to be filled in, also at the verified levels. Whether it was confirmed
  // is checked further down.
  const isIncomplete = Object.entries(levels).some(
    ([name, level]) => LEVELS_TO_FILL.includes(level) && !profile[name as ProfileFieldName],
  );
  // An incomplete profile stops a start only under one of these two limits. Otherwise the user may
  // go on.
  if (isIncomplete && (limit === 'public_charging_only' || limit === 'all_charging')) {
    throw new Refusal(425, 'Please complete your profile first.');
  }
  // The operator must both switch on the flag and ask for a verified address. One of the two alone
  // refuses nobody.
  if (flags?.no_service_if_email_not_verified && fields.email === 'verified' && !profile.email_verified_at) {
    throw new Refusal(425, 'Please confirm your e-mail address first.');
  }
  const mustConfirmPhone = fields.phone === 'verified' || fields.phone === 'verified_unique';
  if (flags?.no_service_if_phone_not_verified && mustConfirmPhone && !profile.phone_verified_at) {
    throw new Refusal(425, 'Please confirm your phone number first.');
  }
};

const refusePayment = (
  { currencyId, payments, global }: Operator,
  user: User,
  { evse }: FoundEvse,
  payment: PaymentChoice,
): void => {
  // These two choices are accepted without a look at the balance.
  if (payment === 'wallet' || payment === 'bank_transfer') return;
  if (payment === undefined) {
    const isElsewhere = evse.operatorId !== user.profile.operatorId;
    // At another operator's EVSE the balance counts only if isBalanceAlone holds for the operator
    // of the place.
    const hasWallet = global.features?.payments?.isBalanceEnabled && (!isElsewhere || isBalanceAlone(payments));
    // Any positive balance is enough to start, because the price of the session is not known yet.
    if (hasWallet && balanceOf(user, currencyId) > 0) return;
    // The user is asked for a method if there is no usable wallet, or if they have no method and
    // one would help. In the other cases topping up is the way on, so the balance is named as the
    // reason.
    if (!hasWallet || (user.paymentMethods.length === 0 && !isBalanceAlone(payments)))
      throw new Refusal(418, 'Please add a payment method.');
    throw new Refusal(403, 'Your balance is too low.');
  }
  // An id that is not among the user's methods ends in the same refusal as having none.
  const method: PaymentMethod | undefined = methodsOf(user).find(({ id }) => id === payment);
  if (!method) throw new Refusal(418, 'Please add a payment method.');
  if (!mayPay(method, payments)) throw new Refusal(407, 'Only your balance can pay here.');
  // A method without a list of assets works everywhere, while one with an empty list works
  // nowhere.
  if (method.hasExpired || (method.eligibleAssets && !method.eligibleAssets.includes(evse.id))) {
    throw new Refusal(405, 'This payment method can’t be used at this location.');
  }
};
