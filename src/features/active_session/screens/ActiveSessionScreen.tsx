import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { ActiveSessionContainer } from '../components/watching/ActiveSessionContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    ActiveSession: ComponentProps<typeof ActiveSessionContainer>;
  }
}

export const ActiveSessionScreen = ({ route }: ScreenProps<'ActiveSession'>) => (
  <ActiveSessionContainer {...route.params} />
);
