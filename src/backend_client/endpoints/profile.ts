/*
 * Declares the calls on the signed-in user's own data: the profile, verification codes, the tax
 * reimbursement reports, bank details and favourites. Writes mostly answer nothing and take the
 * shape `anything`; `updateProfile` is the exception and answers the profile as it stands
 * afterwards. The favourite entries are also handed out by `locations` and `evses`, so a change to
 * one of them here reaches those groups as well.
 */
import type { ResendVerifyTypeEnum } from '../enumerations';
import type { Address, CountryCode, EvseId, LocationId } from '../records/forms';
import type {
  BankDetails,
  CurrentReimbursement,
  FavoriteEntry,
  PasswordChange,
  Profile,
  ReceiptEmail,
  ReimbursementReport,
} from '../records/profile';
import { anything, list, possiblyEmpty, record, text } from '../shapes/Shape';
import * as shapes from '../shapes/shapes';
import { endpoint, type NoMembers } from './endpoint';

/**
 * `updateProfile` serves both a partial profile and a password change through one PATCH. The two
 * lists of `ReimbursementReport` differ: the general one is a bare array with no shape for its
 * entries, the history one sits under `data` and has its entries read by `shapes.reimbursement`.
 * Favourites have two readers with one answer type, of which `getProfileFavorites` alone takes
 * paging. A location's favourite path ends in the id itself, an EVSE's has `evse/` before it;
 * mixing them up would send one kind of id as the other.
 */
export const profile = {
  getProfile: endpoint<NoMembers, Profile>('GET /app/profile', shapes.profile),
  updateProfile: endpoint<{ payload: Partial<Profile> | PasswordChange }, Profile>(
    'PATCH /app/profile',
    shapes.profile,
    {
      argument: 'optional',
    },
  ),
  deleteProfile: endpoint<NoMembers, void>('DELETE /app/profile', anything),
  createProfileExists: endpoint<
    { payload: { email: string; clientId: string; clientSecret: string; operatorCountry?: CountryCode } },
    { exists: boolean }
  >('POST /app/profile/exists', record()),
  updateProfileEmail: endpoint<{ payload: ReceiptEmail }, void>('PATCH /app/profile/email', anything),
  createProfileVerify: endpoint<{ payload: { code: string; type: ResendVerifyTypeEnum } }, void>(
    'POST /app/profile/verify',
    anything,
  ),
  createProfileResendCode: endpoint<{ payload: { type: ResendVerifyTypeEnum } }, void>(
    'POST /app/profile/resend-code',
    anything,
    { argument: 'optional' },
  ),
  getExportCreate: endpoint<NoMembers, { url: Address }>('GET /app/export/create', record({ url: text })),

  getElectricityTaxReimbursements: endpoint<NoMembers, ReimbursementReport[]>(
    'GET /app/electricity-tax-reimbursements',
    list(),
  ),
  getProfileElectricityTaxReimbursementCurrent: endpoint<NoMembers, CurrentReimbursement>(
    'GET /app/profile/electricity-tax-reimbursement/current',
    possiblyEmpty(shapes.reimbursement),
  ),
  getProfileElectricityTaxReimbursementHistory: endpoint<NoMembers, ReimbursementReport[]>(
    'GET /app/profile/electricity-tax-reimbursement/history',
    list(shapes.reimbursement),
    { wrapped: 'data' },
  ),
  getProfileElectricityTaxReimbursementDownloadById: endpoint<{ id: number }, string>(
    'GET /app/profile/electricity-tax-reimbursement/download/{id}',
    anything,
  ),
  getProfileBankDetails: endpoint<NoMembers, BankDetails>('GET /app/profile/bank_details', possiblyEmpty(record())),
  updateProfileBankDetails: endpoint<{ payload: BankDetails }, void>('PATCH /app/profile/bank_details', anything, {
    argument: 'optional',
  }),

  getProfileFavorite: endpoint<NoMembers, { locations: FavoriteEntry[] }>(
    'GET /app/profile/favorite',
    shapes.favorites,
  ),
  getProfileFavorites: endpoint<{ perPage?: number; page?: number }, { locations: FavoriteEntry[] }>(
    'GET /app/profile/favorites',
    shapes.favorites,
    { query: ['perPage', 'page'], argument: 'optional' },
  ),
  createProfileFavoriteWithLocationId: endpoint<{ location_id: LocationId }, void>(
    'POST /app/profile/favorite/{location_id}',
    anything,
  ),
  deleteProfileFavorite: endpoint<{ location_id: LocationId }, void>(
    'DELETE /app/profile/favorite/{location_id}',
    anything,
  ),
  createProfileFavoriteEvseWithEvseId: endpoint<{ evse_id: EvseId }, void>(
    'POST /app/profile/favorite/evse/{evse_id}',
    anything,
  ),
  deleteProfileFavoriteEvse: endpoint<{ evse_id: EvseId }, void>(
    'DELETE /app/profile/favorite/evse/{evse_id}',
    anything,
  ),
};
