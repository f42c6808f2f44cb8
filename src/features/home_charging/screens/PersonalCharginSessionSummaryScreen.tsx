import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PersonalCharginSessionSummaryContainer } from '../components/summary/PersonalCharginSessionSummaryContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PersonalCharginSessionSummary: ComponentProps<typeof PersonalCharginSessionSummaryContainer>;
  }
}

export const PersonalCharginSessionSummaryScreen = ({ route }: ScreenProps<'PersonalCharginSessionSummary'>) => (
  <PersonalCharginSessionSummaryContainer {...route.params} />
);
