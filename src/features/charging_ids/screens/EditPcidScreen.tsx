import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { EditPcidContainer } from '../components/plug_and_charge/EditPcidContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    EditPcid: ComponentProps<typeof EditPcidContainer>;
  }
}

export const EditPcidScreen = ({ route }: ScreenProps<'EditPcid'>) => <EditPcidContainer {...route.params} />;
