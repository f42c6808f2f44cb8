import type { TextKey } from '@/app/localisation/TextKey';
import { t } from '@/app/localisation/texts';
import { useToast } from '@/design_system';
import { DEFAULT_TOAST_DURATION } from '@/design_system/components/toast/ToastRequest';
import { GeolocationErrorCode } from '@/platform/geolocation/types';

const LOCATION_WARNING_VISIBILITY_TIME = 4 * DEFAULT_TOAST_DURATION;

const WARNINGS: Record<GeolocationErrorCode, TextKey> = {
  [GeolocationErrorCode.PERMISSION_DENIED]: 'message:error.no-location',
  [GeolocationErrorCode.POSITION_UNAVAILABLE]: 'message:error.position-unavailable',
  [GeolocationErrorCode.TIMEOUT]: 'message:error.location-timeout',
};

export const useWarnOfNoPosition = () => {
  const { showWarningToast } = useToast();
  return (error: GeolocationErrorCode, testID?: string) =>
    showWarningToast(t(WARNINGS[error]), { visibilityTime: LOCATION_WARNING_VISIBILITY_TIME, props: { testID } });
};
