import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { RfIdContainer } from '../components/tags/RfIdContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    RfId: ComponentProps<typeof RfIdContainer>;
  }
}

export const RfIdScreen = ({ route }: ScreenProps<'RfId'>) => <RfIdContainer {...route.params} />;
