import { useLeftDrawer } from '@/app/routes/LeftDrawerContext';

/** Entries of the menu close it before they open a screen. */
export const useMenu = () => {
  const drawer = useLeftDrawer();
  return {
    leaveBy: (open: () => void) => () => {
      drawer?.current?.closeDrawer();
      open();
    },
  };
};
