import { buildConfiguration } from '@brand/buildConfiguration';

import { thisApp } from '@/app/backend/thisApp';
import type { AppThunk } from '@/app/state/AppDispatch';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { device } from '@/platform/device/device';
import { pushClient } from '@/platform/push_notifications/pushClient';

import { isDevOrQaEnvironment } from '../backend/isQAEnvironment';
import { takeTap } from './listeners';
import { PushNotificationsEndpoints } from './PushNotificationsEndpoints';

const { updateDevice } = PushNotificationsEndpoints.endpoints;

/** Changes come in bursts; the backend hears the last word. */
const REPORT_DELAY = 500;

let reportAgain: (() => Promise<void>) | undefined;

/** Connects the device with the push service, once in the app's run, and keeps the backend informed about it. */
export const initializePushNotifications = (): AppThunk => (dispatch, getState) => {
  const { appId } = buildConfiguration.integrationConfiguration.onesignal;
  if (!appId) return;
  // The backend keeps the device for whoever is signed in at the report, and that may be another user by now.
  if (reportAgain) return selectIsAuthenticated(getState()) ? void reportAgain() : undefined;
  pushClient.initialize(appId, isDevOrQaEnvironment);

  let timer: ReturnType<typeof setTimeout> | undefined;
  const report = (pushEnabled: boolean, pushNotificationToken: string) => {
    const { manufacturer, model } = device;
    const body = { manufacturer, model, device: thisApp.deviceId, pushEnabled, pushNotificationToken };
    clearTimeout(timer);
    timer = setTimeout(() => void dispatch(updateDevice.initiate(body, { track: false })), REPORT_DELAY);
  };
  const reportPermission = async (isGranted?: boolean) => {
    try {
      const id = await pushClient.getSubscriptionId();
      if (id) report(isGranted ?? (await pushClient.hasPermission()), id);
    } catch {
      // The next change reports the permission too.
    }
  };

  // The phone's list still shows messages for a user who has left. A guest who opened one would end up at the sign-in.
  pushClient.onTap((data) => {
    if (selectIsAuthenticated(getState())) takeTap(data);
  });
  pushClient.onSubscriptionChange((current, previous) => {
    // Right after the installation `optedIn` is set before there is an id: Android before 13 doesn't ask the user.
    const isFirst = current.optedIn && !previous.id;
    if (current.id && (isFirst || current.optedIn !== previous.optedIn)) report(current.optedIn, current.id);
  });
  pushClient.onPermissionChange((isGranted) => void reportPermission(isGranted));
  reportAgain = () => reportPermission();
  void reportPermission();
};
