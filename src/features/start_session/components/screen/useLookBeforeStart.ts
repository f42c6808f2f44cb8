import { useState } from 'react';

import { isStillSo } from '@/app/cache/isStillSo';
import { useTranslation } from '@/app/localisation/useTranslation';
import type { RootState } from '@/app/state/RootState';
import { useAppDispatch } from '@/app/state/hooks';
import { useThisMinute } from '@/app/state/useThisMinute';
import { PriceTypeEnum } from '@/backend_client';
import { useToast } from '@/design_system';
import { fetchLocations } from '@/features/locations/data/record/fetchLocations';
import { getEvse } from '@/features/locations/data/record/getEvse';
import { locationsRequest } from '@/features/locations/data/record/locationDetails';
import { selectLocations, selectTariffs } from '@/features/locations/data/record/locationsSlice';
import { usePriceLines } from '@/features/tariffs/components/tables/usePriceLines';
import { getTariff } from '@/features/tariffs/data/record/tariffRecord';
import type { Visit } from '@/shared/visit/useVisit';

import { costsMoney } from '../../data/screen/startRules';
import type { Charger } from './Charger';

/** The last look before a start, of users and guests alike: does the charger still cost what the screen says? */
export const useLookBeforeStart = ({ locationId, evse, tariff }: Charger) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { showErrorToast } = useToast();
  const linesOf = usePriceLines();
  const [newPrice, setNewPrice] = useState<string>();

  // The price on the screen at the press, which follows the clock. By the end of the look it may already be another.
  const seen = linesOf(tariff, costsMoney({ evse, tariff }), useThisMinute());
  const now = (state: RootState) => {
    const evseNow = getEvse(evse.id, selectLocations(state)?.[locationId]?.zones);
    if (!evseNow) return undefined;
    const offer = { evse: evseNow, tariff: getTariff(evseNow.tariffId, selectTariffs(state)) };
    return offer.tariff?.priceType === PriceTypeEnum.ChargingNotAllowed
      ? undefined
      : linesOf(offer.tariff, costsMoney(offer));
  };

  return {
    /** False when the price is new and the user has to decide again. If it can't be read, the start goes ahead. */
    isPriceAsSeen: async (visit: Visit): Promise<boolean> => {
      setNewPrice(undefined);
      const read = async () =>
        fetchLocations.fulfilled.match(await dispatch(fetchLocations(locationsRequest([locationId]))));
      const verdict = await dispatch(isStillSo({ seen, now, read, isBrief: true }));
      if (typeof verdict === 'string') return verdict !== 'left';
      setNewPrice(verdict.news.join('\n'));
      // The new price shows only on this screen, so a user who has left it is told that nothing was started.
      if (!visit.isHere()) showErrorToast(t('session:start.failure'));
      return false;
    },
    /** The price that the last press has found, and the user hadn't seen. */
    newPrice,
  };
};
