import type { ScreenProps } from '@/app/routes/RouteParameters';

import { ResetPasswordContainer } from '../components/password_recovery/ResetPasswordContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    ResetPassword: { resetCode?: string };
  }
}

/** A link into the app opens it. */
export const ResetPasswordScreen = ({ route: { params } }: ScreenProps<'ResetPassword'>) => (
  <ResetPasswordContainer resetCode={params?.resetCode} />
);
