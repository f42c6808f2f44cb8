import type { ScreenProps } from '@/app/routes/RouteParameters';

import { EmbeddedWebAppContainer } from '../components/EmbeddedWebAppContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    /** `source` is HTML or an address. */
    EmbeddedWebApp: { source: string; isHtml?: boolean };
  }
}

export const EmbeddedWebAppScreen = ({ route: { params } }: ScreenProps<'EmbeddedWebApp'>) => (
  <EmbeddedWebAppContainer source={params.source} isHtml={params.isHtml} />
);
