import type { Translate } from '@/app/localisation/texts';

import type { RequestShareError } from '../toCreateRequestShareError';

/** The names under which the device remembers that a notice was dismissed. */
export const AlertIds = Object.freeze({
  PersonalChargingSharePendingId: 'personal-charging-share-pending-id',
  PersonalChargingSharedAccessId: 'personal-charging-shared-access-id',
} as const);

/** Adds to an invitation the second in which it is shown. Links and the scanner rely on the "/" before the query. */
export const generateShareQrCodeLink = (invitationLink: string | undefined, seconds: number): string => {
  if (!invitationLink) throw new Error('Invitation link is required');
  return `${invitationLink}${invitationLink.includes('?') ? '&' : '/?'}timestamp=${seconds}`;
};

export const getCreateRequestShareError = (error: RequestShareError | undefined, t: Translate) =>
  error && {
    errorMessage:
      error.errors?.['timestamp']?.[0] ??
      error.errors?.['sharingCode']?.[0] ??
      t('personalAssets:sharing.request-access.error-message-default'),
  };
