import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { SessionSummaryContainer } from '../components/summary/SessionSummaryContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    SessionSummary: ComponentProps<typeof SessionSummaryContainer> & { isHistory?: boolean };
  }
}

export const SessionSummaryScreen = ({ route }: ScreenProps<'SessionSummary'>) => (
  <SessionSummaryContainer key={route.params.sessionId} {...route.params} />
);
