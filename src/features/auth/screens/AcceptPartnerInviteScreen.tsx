import type { ScreenProps } from '@/app/routes/RouteParameters';

import { AcceptPartnerInviteContainer } from '../components/partner/AcceptPartnerInviteContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    AcceptPartnerInvite: { code: string };
  }
}

/** Opened by a link into the app; another link starts the screen anew. */
export const AcceptPartnerInviteScreen = ({ route: { params } }: ScreenProps<'AcceptPartnerInvite'>) => (
  <AcceptPartnerInviteContainer key={params.code} code={params.code} />
);
