import type { ScreenProps } from '@/app/routes/RouteParameters';

import { AcceptPartnerInviteContainer } from '../components/partner/AcceptPartnerInviteContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    AcceptPartnerInvite: { code: string };
  }
}

/** A link into the app opens it; another one begins it anew. */
export const AcceptPartnerInviteScreen = ({ route: { params } }: ScreenProps<'AcceptPartnerInvite'>) => (
  <AcceptPartnerInviteContainer key={params.code} code={params.code} />
);
