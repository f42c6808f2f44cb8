import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import type { DeviceReport } from '@/backend_client';

export const PushNotificationsEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    /** Tells the backend how messages reach this device. */
    updateDevice: build.mutation<null, DeviceReport>({
      queryFn: fromBackend(async (sdk, payload) => {
        await sdk.devices().createDeviceWithDeviceId({ deviceId: payload.device, payload });
        return null;
      }),
    }),
  }),
});
