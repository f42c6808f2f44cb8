import type { IdTagTypeEnum } from '../enumerations';
import type { IdTagPayment, Partner, PartnerInvitation, RfIdTag, RfIdTagChange } from '../records/cards';
import { endpoint, type NoMembers } from './endpoint';

export const partners = {
  getPartners: endpoint<NoMembers, Partner[]>('GET /app/partners', { wrapped: 'data' }),
  replaceProfilePartners: endpoint<{ payload: { partnerId: number } }, void>('PUT /app/profile/partners'),
  createProfileAcceptInvite: endpoint<{ payload: { code: string } }, PartnerInvitation>(
    'POST /app/profile/accept_invite',
  ),
};

export const rfid = {
  getProfileRfids: endpoint<{ type?: IdTagTypeEnum }, RfIdTag[]>('GET /app/profile/rfids', {
    query: ['type'],
    wrapped: 'data',
    argument: 'optional',
  }),
  createProfileRfids: endpoint<{ payload: { token: string; name: string; payment_method?: IdTagPayment } }, RfIdTag>(
    'POST /app/profile/rfids',
  ),
  /** Opens the reading of a card at a charger for `timeout` seconds; the card arrives as an event. */
  createProfileRfidRegister: endpoint<{ payload: { evse_identifier: string } }, { timeout: number }>(
    'POST /app/profile/rfids/register',
  ),
  deleteProfileRfidRegister: endpoint<NoMembers, void>('DELETE /app/profile/rfids/register'),
  updateProfileRfid: endpoint<{ id: number; payload: RfIdTagChange }, RfIdTag>('PATCH /app/profile/rfids/{id}'),
  /** Takes the id of an `Emaid` too. */
  deleteProfileRfid: endpoint<{ id: number }, void>('DELETE /app/profile/rfids/{id}'),
};
