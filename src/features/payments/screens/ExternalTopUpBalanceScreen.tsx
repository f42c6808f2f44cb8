import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { ExternalTopUpContainer } from '../components/top_up/ExternalTopUpContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    ExternalTopUpBalance: ComponentProps<typeof ExternalTopUpContainer>;
  }
}

export const ExternalTopUpBalanceScreen = ({ route }: ScreenProps<'ExternalTopUpBalance'>) => (
  <ExternalTopUpContainer {...route.params} />
);
