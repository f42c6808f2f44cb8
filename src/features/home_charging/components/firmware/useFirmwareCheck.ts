import { useCallback, useLayoutEffect, useRef } from 'react';

import { useAppDispatch } from '@/app/state/hooks';
import type { ChargerId, PersonalChargePoint } from '@/backend_client';

import { isCurrentlyUpdating } from '../../data/firmware/firmwareRules';
import { withdrawFirmwareOffer } from '../../data/homeChargerCache';
import { useLazyGetPersonalChargerFirmwareCheckQuery } from '../../data/PersonalChargingEndpoints';

/** Whether there is an update for a charger. Asks again when an update has ended. */
export const useFirmwareCheck = (id: ChargerId, charger: PersonalChargePoint | undefined) => {
  const dispatch = useAppDispatch();
  const [ask, { currentData, isFetching }] = useLazyGetPersonalChargerFirmwareCheckQuery();
  const check = useCallback(() => void ask(id), [ask, id]);
  const isUpdating = isCurrentlyUpdating(charger);
  const wasUpdating = useRef(isUpdating);
  useLayoutEffect(() => {
    if (wasUpdating.current && !isUpdating) {
      dispatch(withdrawFirmwareOffer(id));
      check();
    }
    wasUpdating.current = isUpdating;
  }, [isUpdating, id, check, dispatch]);
  return { check, isAvailable: currentData === true, isChecking: isFetching, isUpdating };
};
