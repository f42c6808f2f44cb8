import type { ScreenProps } from '@/app/routes/RouteParameters';

import { ViewTermsOfServiceContainer } from '../components/terms/ViewTermsOfServiceContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    ViewTermsOfService: { termId?: string };
  }
}

/** A link may name a document; another link starts the screen anew. */
export const ViewTermsOfServiceScreen = ({ route: { params } }: ScreenProps<'ViewTermsOfService'>) => (
  <ViewTermsOfServiceContainer key={params?.termId} termId={params?.termId} />
);
