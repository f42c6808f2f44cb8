import type { ScreenProps } from '@/app/routes/RouteParameters';

import { EmbeddedWebAppContainer } from '../components/EmbeddedWebAppContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    /** `source` is HTML or an address. */
    EmbeddedWebApp: { source: string; isHtml?: boolean };
  }
}

export const EmbeddedWebAppScreen = ({ route: { params } }: ScreenProps<'EmbeddedWebApp'>) => (
  // An app that opens from within another replaces it, and has addresses of its own.
  <EmbeddedWebAppContainer key={params.source} source={params.source} isHtml={params.isHtml} />
);
