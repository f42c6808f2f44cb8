import { useEffect, useEffectEvent } from 'react';

import { isRecord } from '@/app/cache/isRecord';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { PersonalChargePoint } from '@/backend_client';

/** The charger for which a screen, or the first screen of a stack, was opened. */
const chargerOf = (parameters: unknown): unknown =>
  isRecord(parameters)
    ? (parameters['personalChargerId'] ?? parameters['chargePointId'] ?? chargerOf(parameters['params']))
    : undefined;

/** Closes the open settings of a charger that is removed meanwhile. */
export const useCloseWithCharger = (chargers: PersonalChargePoint[] | undefined): void => {
  const navigation = useAppNavigation();
  const isGone = ({ params }: { params?: object }) => {
    const id = chargerOf(params);
    return id !== undefined && !chargers?.some((charger) => charger.id === id);
  };
  const closeWhatIsGone = useEffectEvent(() => {
    if (navigation.getState().routes.some(isGone)) navigation.popToTop();
  });
  const ids = chargers?.map(({ id }) => id).join();
  useEffect(() => {
    if (ids !== undefined) closeWhatIsGone();
  }, [ids]);
};
