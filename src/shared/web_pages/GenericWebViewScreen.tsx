import type { ScreenProps } from '@/app/routes/RouteParameters';

import { GenericWebViewContainer } from './GenericWebViewContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    GenericWebView: { source: string; isHtml?: boolean };
  }
}

export const GenericWebViewScreen = ({ route: { params } }: ScreenProps<'GenericWebView'>) => (
  <GenericWebViewContainer source={params.source} isHtml={params.isHtml} />
);
