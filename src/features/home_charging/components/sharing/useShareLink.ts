import { useEffect, useState } from 'react';

import { backendClock } from '@/backend_client';
import { useCountdown } from '@/shared/countdown/useCountdown';

import { generateShareQrCodeLink } from '../../data/sharing/shareRules';

const LINK_SECONDS = 3600;
const nowInSeconds = () => Math.floor(backendClock.now() / 1000);

/** The link of the invitation with the time at which it was shown, renewed each hour. */
export const useShareLink = (invitationLink: string | undefined): string | undefined => {
  const [shownAt, setShownAt] = useState(nowInSeconds);
  const { startCountdown } = useCountdown({ onCountdownFinished: () => setShownAt(nowInSeconds()) });
  useEffect(() => startCountdown(shownAt + LINK_SECONDS - nowInSeconds()), [shownAt, startCountdown]);
  return invitationLink ? generateShareQrCodeLink(invitationLink, shownAt) : undefined;
};
