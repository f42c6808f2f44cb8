import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { EmaidsContainer } from '../components/plug_and_charge/EmaidsContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PcidEmaids: ComponentProps<typeof EmaidsContainer>;
  }
}

export const PcidEmaidsScreen = ({ route }: ScreenProps<'PcidEmaids'>) => <EmaidsContainer {...route.params} />;
