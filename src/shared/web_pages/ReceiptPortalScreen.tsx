import type { ScreenProps } from '@/app/routes/RouteParameters';

import { ReceiptPortalContainer } from './ReceiptPortalContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    ReceiptPortal: { href: string };
  }
}

export const ReceiptPortalScreen = ({ route: { params } }: ScreenProps<'ReceiptPortal'>) => (
  <ReceiptPortalContainer href={params.href} />
);
