import { useState } from 'react';

import { useAppDispatch } from '@/app/state/hooks';

import { loginAsAdHoc } from '../../data/guest/loginAsAdHoc';

export const useAdHocLogin = () => {
  const dispatch = useAppDispatch();
  const [hasLoginFailed, setFailed] = useState(false);
  return {
    /** Signs the user in as a guest; false when that has failed. */
    loginAsAdHoc: async (): Promise<boolean> => {
      setFailed(false);
      const isGuest = await dispatch(loginAsAdHoc());
      setFailed(!isGuest);
      return isGuest;
    },
    hasLoginFailed,
  };
};
