import type { ScreenProps } from '@/app/routes/RouteParameters';

import { AcceptPartnerInviteContainer } from '../components/partner/AcceptPartnerInviteContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    AcceptPartnerInvite: { code: string };
  }
}

/** A link into the app opens it. */
export const AcceptPartnerInviteScreen = ({ route: { params } }: ScreenProps<'AcceptPartnerInvite'>) => (
  <AcceptPartnerInviteContainer code={params.code} />
);
