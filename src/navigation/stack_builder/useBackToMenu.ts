import { useLeftDrawer } from '@/app/routes/LeftDrawerContext';

import { isFirstScreen } from './isFirstScreen';
import type { StackHeaderProps } from './StackRoutes';

/** One screen back; from a section's first screen to the menu that the section was opened from. */
export const useBackToMenu = (header: Pick<StackHeaderProps, 'navigation' | 'route'>) => {
  const drawer = useLeftDrawer();
  return () => {
    const isLeaving = isFirstScreen(header);
    header.navigation.goBack();
    if (isLeaving) drawer?.current?.openDrawer();
  };
};
