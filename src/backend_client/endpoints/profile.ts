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
import { endpoint, type NoMembers } from './endpoint';

export const profile = {
  getProfile: endpoint<NoMembers, Profile>('GET /app/profile'),
  updateProfile: endpoint<{ payload: Partial<Profile> | PasswordChange }, Profile>('PATCH /app/profile', {
    argument: 'optional',
  }),
  deleteProfile: endpoint<NoMembers, void>('DELETE /app/profile'),
  createProfileExists: endpoint<
    { payload: { email: string; clientId: string; clientSecret: string; operatorCountry?: CountryCode } },
    { exists: boolean }
  >('POST /app/profile/exists'),
  updateProfileEmail: endpoint<{ payload: ReceiptEmail }, void>('PATCH /app/profile/email'),
  createProfileVerify: endpoint<{ payload: { code: string; type: ResendVerifyTypeEnum } }, void>(
    'POST /app/profile/verify',
  ),
  createProfileResendCode: endpoint<{ payload: { type: ResendVerifyTypeEnum } }, void>(
    'POST /app/profile/resend-code',
    { argument: 'optional' },
  ),
  getExportCreate: endpoint<NoMembers, { url: Address }>('GET /app/export/create'),

  getElectricityTaxReimbursements: endpoint<NoMembers, ReimbursementReport[]>(
    'GET /app/electricity-tax-reimbursements',
  ),
  getProfileElectricityTaxReimbursementCurrent: endpoint<NoMembers, CurrentReimbursement>(
    'GET /app/profile/electricity-tax-reimbursement/current',
  ),
  getProfileElectricityTaxReimbursementHistory: endpoint<NoMembers, ReimbursementReport[]>(
    'GET /app/profile/electricity-tax-reimbursement/history',
    { wrapped: 'data' },
  ),
  getProfileElectricityTaxReimbursementDownloadById: endpoint<{ id: number }, string>(
    'GET /app/profile/electricity-tax-reimbursement/download/{id}',
  ),
  getProfileBankDetails: endpoint<NoMembers, BankDetails>('GET /app/profile/bank_details'),
  updateProfileBankDetails: endpoint<{ payload: BankDetails }, void>('PATCH /app/profile/bank_details', {
    argument: 'optional',
  }),

  getProfileFavorite: endpoint<NoMembers, { locations: FavoriteEntry[] }>('GET /app/profile/favorite'),
  getProfileFavorites: endpoint<{ perPage?: number; page?: number }, { locations: FavoriteEntry[] }>(
    'GET /app/profile/favorites',
    { query: ['perPage', 'page'], argument: 'optional' },
  ),
  createProfileFavoriteWithLocationId: endpoint<{ location_id: LocationId }, void>(
    'POST /app/profile/favorite/{location_id}',
  ),
  deleteProfileFavorite: endpoint<{ location_id: LocationId }, void>('DELETE /app/profile/favorite/{location_id}'),
  createProfileFavoriteEvseWithEvseId: endpoint<{ evse_id: EvseId }, void>('POST /app/profile/favorite/evse/{evse_id}'),
  deleteProfileFavoriteEvse: endpoint<{ evse_id: EvseId }, void>('DELETE /app/profile/favorite/evse/{evse_id}'),
};
