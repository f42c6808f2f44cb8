import { isStillSo } from '@/app/cache/isStillSo';
import { readAgain } from '@/app/cache/readAgain';
import { PersonalChargingApiTag } from '@/app/cache/tags';
import type { EvseId } from '@/backend_client';

import { PersonalChargingReads } from './PersonalChargingReads';

const selectChargers = PersonalChargingReads.endpoints.getPersonalChargePoints.select();

/** Whether charging at home still costs what its page says: nobody announces a new price. */
export const lookBeforeHomeStart = (evseId: EvseId) =>
  isStillSo({
    read: (dispatch) => dispatch(readAgain(PersonalChargingApiTag.GetPersonalChargePoints)),
    shown: (state) =>
      selectChargers(state)
        .data?.flatMap(({ evses }) => evses)
        .find(({ id }) => id === evseId)?.tariff,
  });
