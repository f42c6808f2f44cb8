import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { CrossOperatorTermsContainer } from '../components/other_operator/CrossOperatorTermsContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    CrossOperatorTerms: ComponentProps<typeof CrossOperatorTermsContainer>;
  }
}

export const CrossOperatorTermsScreen = ({ route }: ScreenProps<'CrossOperatorTerms'>) => (
  <CrossOperatorTermsContainer {...route.params} />
);
