import { useCallback, useEffect, useRef } from 'react';

import type { ChargerId, PersonalChargePoint } from '@/backend_client';

import { useLazyGetPersonalChargerFirmwareCheckQuery } from '../../data';
import { isCurrentlyUpdating } from '../../data/firmware/firmwareRules';

/** Whether a charger has an update to get. An update that ends makes the answer old. */
export const useFirmwareCheck = (id: ChargerId, charger: PersonalChargePoint | undefined) => {
  const [ask, { currentData, isFetching }] = useLazyGetPersonalChargerFirmwareCheckQuery();
  const isUpdating = isCurrentlyUpdating(charger);
  const wasUpdating = useRef(isUpdating);
  useEffect(() => {
    if (wasUpdating.current && !isUpdating) void ask(id);
    wasUpdating.current = isUpdating;
  }, [isUpdating, id, ask]);
  return {
    check: useCallback(() => void ask(id), [ask, id]),
    isAvailable: currentData === true,
    isChecking: isFetching,
    isUpdating,
  };
};
