import { useEffect, useState } from 'react';

import { useAppDispatch } from '@/app/state/hooks';
import { useSettings } from '@/features/operator_settings/data/useSettings';

import { initializePushNotifications } from './initializePushNotifications';

/** Gets the device ready for push messages when a tree of screens comes up, if the operator sends any. */
export const useInitializePushNotifications = (): void => {
  const dispatch = useAppDispatch();
  const { notifications } = useSettings();
  const [isWanted] = useState(notifications === true);
  useEffect(() => {
    if (isWanted) dispatch(initializePushNotifications());
  }, [dispatch, isWanted]);
};
