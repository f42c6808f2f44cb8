import type { ScreenProps } from '@/app/routes/RouteParameters';

import { GenericWebViewContainer } from './GenericWebViewContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    /** `isHtml` is a text when a link from outside brings it. */
    GenericWebView: { source: string; isHtml?: boolean | string };
  }
}

export const GenericWebViewScreen = ({ route: { params } }: ScreenProps<'GenericWebView'>) => (
  <GenericWebViewContainer source={params.source} isHtml={String(params.isHtml) === 'true'} />
);
