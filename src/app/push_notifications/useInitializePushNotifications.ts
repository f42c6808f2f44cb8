import { useEffect, useState } from 'react';

import { useAppDispatch } from '@/app/state/hooks';
import { useSettings } from '@/features/operator_settings/data/useSettings';

import { initializePushNotifications } from './initializePushNotifications';

/** For the trees of screens: where the operator sends messages as one comes up, the device gets ready for them. */
export const useInitializePushNotifications = (): void => {
  const dispatch = useAppDispatch();
  const { notifications } = useSettings();
  const [isWanted] = useState(notifications === true);
  useEffect(() => {
    if (isWanted) dispatch(initializePushNotifications());
  }, [dispatch, isWanted]);
};
