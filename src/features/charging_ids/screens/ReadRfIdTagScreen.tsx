import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { ReadRfIdTagContainer } from '../components/new_card/ReadRfIdTagContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    ReadRfIdTag: ComponentProps<typeof ReadRfIdTagContainer>;
  }
}

export const ReadRfIdTagScreen = ({ route }: ScreenProps<'ReadRfIdTag'>) => <ReadRfIdTagContainer {...route.params} />;
