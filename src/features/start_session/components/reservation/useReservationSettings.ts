import { skipToken } from '@reduxjs/toolkit/query';

import type { ReservationSettings } from '@/backend_client';
import { useGetSettingsByOperatorIdQuery } from '@/features/operator_settings/data/SettingsEndpoints';
import { useSettings } from '@/features/operator_settings/data/useSettings';

/** At another operator's EVSE, that operator's rules hold. */
export const useReservationSettings = (hostId: number | undefined): ReservationSettings => {
  const own = useSettings().features?.reservations;
  const { currentData: other } = useGetSettingsByOperatorIdQuery(hostId ?? skipToken);
  return (hostId ? other?.reservations : own) ?? {};
};
