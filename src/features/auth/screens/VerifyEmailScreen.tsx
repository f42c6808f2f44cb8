import type { ScreenProps } from '@/app/routes/RouteParameters';

import { VerifyEmailContainer } from '../components/verification/VerifyEmailContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    VerifyEmail: { emailLink?: string };
  }
}

/** Opened by a link into the app. */
export const VerifyEmailScreen = ({ route: { params } }: ScreenProps<'VerifyEmail'>) => (
  <VerifyEmailContainer emailLink={params?.emailLink} />
);
