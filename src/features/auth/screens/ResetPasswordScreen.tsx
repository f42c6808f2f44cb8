import type { ScreenProps } from '@/app/routes/RouteParameters';

import { ResetPasswordContainer } from '../components/password_recovery/ResetPasswordContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    ResetPassword: { resetCode?: string };
  }
}

/** Opened by a link into the app. */
export const ResetPasswordScreen = ({ route: { params } }: ScreenProps<'ResetPassword'>) => (
  <ResetPasswordContainer resetCode={params?.resetCode} />
);
