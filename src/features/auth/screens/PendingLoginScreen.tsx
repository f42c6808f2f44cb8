import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PendingLoginLinkContainer } from '../components/login_link/PendingLoginLinkContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PendingLoginLink: { loginCode?: string };
  }
}

/** Opened by a link into the app. */
export const PendingLoginScreen = ({ route: { params } }: ScreenProps<'PendingLoginLink'>) => (
  <PendingLoginLinkContainer loginLinkCode={params?.loginCode} />
);
