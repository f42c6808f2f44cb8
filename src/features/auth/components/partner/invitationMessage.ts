import type { Translate } from '@/app/localisation/texts';
import type { PartnerInvitation } from '@/backend_client';

/** What an accepted invitation brings, in one paragraph. */
export const invitationMessage = (
  { partnerName, allowCorporate, allowPrivate }: PartnerInvitation,
  t: Translate,
): string =>
  [
    t('invite:message', { partnerName }),
    (allowCorporate || allowPrivate) && t('invite:message_now_you'),
    allowCorporate && t('invite:message_corporate', { partnerName }),
    allowCorporate && allowPrivate && t('invite:message_and'),
    allowPrivate && t('invite:message_private', { partnerName }),
  ]
    .filter(Boolean)
    .join('');
