/*
 * Describes the requests for partners and RFID cards as rows of data; nothing is sent from here.
 * Each row ties a request line to the types of its argument and answer and to the shape the answer
 * must have.
 */
import type { IdTagTypeEnum } from '../enumerations';
import type { IdTagPayment, Partner, PartnerInvitation, RfIdTag, RfIdTagChange } from '../records/cards';
import { anything, decimal, list, or, record } from '../shapes/Shape';
import * as shapes from '../shapes/shapes';
import { endpoint, type NoMembers } from './endpoint';

/**
 * Only the list travels inside `data`; the accepted invitation is read from the top level.
 */
export const partners = {
  getPartners: endpoint<NoMembers, Partner[]>('GET /app/partners', list(shapes.numbered), { wrapped: 'data' }),
  replaceProfilePartners: endpoint<{ payload: { partnerId: number } }, void>('PUT /app/profile/partners', anything),
  createProfileAcceptInvite: endpoint<{ payload: { code: string } }, PartnerInvitation>(
    'POST /app/profile/accept_invite',
    record(),
  ),
};

/**
 * A member in braces goes into the path and `payload` into the body: `updateProfileRfid({ id: 5,
 * payload })` sends PATCH /api/v1/app/profile/rfids/5. Creating a card is marked `isOnce`, so it
 * isn't repeated on its way.
 */
export const rfid = {
  getProfileRfids: endpoint<{ type?: IdTagTypeEnum }, RfIdTag[]>('GET /app/profile/rfids', list(shapes.idTag), {
    query: ['type'],
    wrapped: 'data',
    argument: 'optional',
  }),
  createProfileRfids: endpoint<{ payload: { token: string; name: string; payment_method?: IdTagPayment } }, RfIdTag>(
    'POST /app/profile/rfids',
    shapes.idTag,
    { isOnce: true },
  ),
  /** Has a charger read a card for `timeout` seconds; the card arrives as an event. */
  createProfileRfidRegister: endpoint<{ payload: { evse_identifier: string } }, { timeout: number }>(
    'POST /app/profile/rfids/register',
    record({ timeout: or(decimal, 0) }),
  ),
  deleteProfileRfidRegister: endpoint<NoMembers, void>('DELETE /app/profile/rfids/register', anything),
  updateProfileRfid: endpoint<{ id: number; payload: RfIdTagChange }, RfIdTag>(
    'PATCH /app/profile/rfids/{id}',
    shapes.idTag,
  ),
  /** Takes the id of an `Emaid` too. */
  deleteProfileRfid: endpoint<{ id: number }, void>('DELETE /app/profile/rfids/{id}', anything),
};
