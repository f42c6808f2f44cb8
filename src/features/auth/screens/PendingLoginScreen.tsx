import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PendingLoginLinkContainer } from '../components/login_link/PendingLoginLinkContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PendingLoginLink: { loginCode?: string };
  }
}

/** Links into the app open it. */
export const PendingLoginScreen = ({ route: { params } }: ScreenProps<'PendingLoginLink'>) => (
  <PendingLoginLinkContainer loginLinkCode={params?.loginCode} />
);
