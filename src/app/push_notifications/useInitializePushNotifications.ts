import { useEffect, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { useSettings } from '@/features/operator_settings/data/useSettings';

import { initializePushNotifications } from './initializePushNotifications';

/**
 * Gets the device ready for push messages when a tree of screens comes up, if the operator sends any. A login link signs a
 * guest in within the same tree.
 */
export const useInitializePushNotifications = (): void => {
  const dispatch = useAppDispatch();
  const { notifications } = useSettings();
  const [isWanted] = useState(notifications === true);
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  useEffect(() => {
    if (isWanted) dispatch(initializePushNotifications());
  }, [dispatch, isWanted, isSignedIn]);
};
