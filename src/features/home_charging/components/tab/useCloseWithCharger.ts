import { useEffect, useEffectEvent } from 'react';

import { isRecord } from '@/app/cache/isRecord';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { PersonalChargePoint } from '@/backend_client';

/** The charger that a screen, or the first one of a stack, was opened for. */
const chargerOf = (parameters: unknown): unknown =>
  isRecord(parameters)
    ? (parameters['personalChargerId'] ?? parameters['chargePointId'] ?? chargerOf(parameters['params']))
    : undefined;

/** A charger may go while its settings are open: they close with it. */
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
