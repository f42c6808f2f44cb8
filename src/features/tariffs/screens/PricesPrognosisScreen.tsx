import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PricesPrognosisContainer } from '../components/prognosis/PricesPrognosisContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PricesPrognosis: ComponentProps<typeof PricesPrognosisContainer>;
  }
}

export const PricesPrognosisScreen = ({ route }: ScreenProps<'PricesPrognosis'>) => (
  <PricesPrognosisContainer {...route.params} />
);
