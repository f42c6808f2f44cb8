import { useState } from 'react';

import { useAppDispatch } from '@/app/state/hooks';

import { loginAsAdHoc } from '../../data/guest/loginAsAdHoc';

export const useAdHocLogin = () => {
  const dispatch = useAppDispatch();
  const [state, setState] = useState<'running' | 'failed'>();
  return {
    /** Whether the user is a guest now. */
    loginAsAdHoc: async (): Promise<boolean> => {
      setState('running');
      const isGuest = await dispatch(loginAsAdHoc());
      setState(isGuest ? undefined : 'failed');
      return isGuest;
    },
    isAdHocLoading: state === 'running',
    hasLoginFailed: state === 'failed',
  };
};
