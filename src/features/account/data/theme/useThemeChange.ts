import { useCallback } from 'react';

import { useAppDispatch } from '@/app/state/hooks';

import { setUserTheme, type UserTheme } from '../settingsSlice';
import { UserStorage } from '../UserStorage';

export const useThemeChange = () => {
  const dispatch = useAppDispatch();
  const handleThemeChange = useCallback(
    (theme: UserTheme) => {
      dispatch(setUserTheme(theme));
      UserStorage.setUserTheme(theme);
    },
    [dispatch],
  );
  return { handleThemeChange };
};
