import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { ConfirmScaWebViewContainer } from '../components/authentication/ConfirmScaWebViewContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    ConfirmScaWebView: ComponentProps<typeof ConfirmScaWebViewContainer>;
  }
}

export const ConfirmScaWebViewScreen = ({ route }: ScreenProps<'ConfirmScaWebView'>) => (
  <ConfirmScaWebViewContainer {...route.params} />
);
