import type { ScreenProps } from '@/app/routes/RouteParameters';

import { WelcomeBackContainer } from '../components/welcome_back/WelcomeBackContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    WelcomeBack: { email: string };
  }
}

export const WelcomeBackScreen = ({ route: { params } }: ScreenProps<'WelcomeBack'>) => (
  <WelcomeBackContainer email={params.email} />
);
