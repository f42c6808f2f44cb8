import type { ScreenProps } from '@/app/routes/RouteParameters';

import { type DocumentTerm, TermsDocumentContainer } from '../components/terms/TermsDocumentContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    TermsOfService: { term: DocumentTerm };
  }
}

export const TermsOfServiceScreen = ({ route: { params } }: ScreenProps<'TermsOfService'>) => (
  <TermsDocumentContainer term={params.term} />
);
