import type { ScreenProps } from '@/app/routes/RouteParameters';

import { SignUpContainer } from '../components/sign_up/SignUpContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    SignUp: { email: string };
  }
}

export const SignUpScreen = ({ route: { params } }: ScreenProps<'SignUp'>) => <SignUpContainer email={params.email} />;
