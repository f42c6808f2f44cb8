import type { ReactNode } from 'react';

import { useTheme } from '@/design_system';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { usePaymentMethods } from '../../data/methods/usePaymentMethods';
import { useReadForPaying } from '../pages/useReadForPaying';

/** The body of a screen that lists the user's methods; an error page when they couldn't be read. */
export const MethodsPage = ({ children }: { children: ReactNode }) => {
  const { theme } = useTheme();
  const { isError, refetch } = usePaymentMethods();
  useReadForPaying();
  return (
    <ScreenContainerScrollView
      errorComponent={{ show: isError, onErrorRetry: () => void refetch() }}
      style={{ gap: theme.spacingS }}
    >
      {children}
    </ScreenContainerScrollView>
  );
};
