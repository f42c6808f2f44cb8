import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { EditRfIdTagContainer } from '../components/tags/EditRfIdTagContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    EditRfIdTag: ComponentProps<typeof EditRfIdTagContainer>;
  }
}

export const EditRfIdTagScreen = ({ route }: ScreenProps<'EditRfIdTag'>) => <EditRfIdTagContainer {...route.params} />;
