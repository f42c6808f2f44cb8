import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { CompleteRfIdTagSetupContainer } from '../components/new_card/CompleteRfIdTagSetupContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    CompleteRfIdTagSetup: ComponentProps<typeof CompleteRfIdTagSetupContainer>;
  }
}

export const CompleteRfIdTagSetupScreen = ({ route }: ScreenProps<'CompleteRfIdTagSetup'>) => (
  <CompleteRfIdTagSetupContainer {...route.params} />
);
