import type { ScreenProps } from '@/app/routes/RouteParameters';

import { ViewTermsOfServiceContainer } from '../components/terms/ViewTermsOfServiceContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    ViewTermsOfService: { termId?: string };
  }
}

export const ViewTermsOfServiceScreen = ({ route: { params } }: ScreenProps<'ViewTermsOfService'>) => (
  <ViewTermsOfServiceContainer termId={params?.termId} />
);
