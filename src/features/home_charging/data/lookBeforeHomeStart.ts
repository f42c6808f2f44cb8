import { isStillSo } from '@/app/cache/isStillSo';
import { readAgain } from '@/app/cache/readAgain';
import { PersonalChargingApiTag } from '@/app/cache/tags';
import type { PersonalChargePointEvse, PersonalTariff } from '@/backend_client';

import { PersonalChargingReads } from './PersonalChargingReads';

const selectChargers = PersonalChargingReads.endpoints.getPersonalChargePoints.select();

type Offer = Pick<PersonalChargePointEvse, 'id' | 'tariff'>;

/** The last look before a start at home: is the price still the one on the page? No event tells a new price. */
export const lookBeforeHomeStart = ({ id, tariff }: Offer, linesOf: (tariff: PersonalTariff) => readonly string[]) =>
  isStillSo({
    seen: tariff ? linesOf(tariff) : [],
    // A car may charge even if its price is gone.
    now: (state) => {
      const evses = selectChargers(state).data?.flatMap((charger) => charger.evses);
      const current = evses?.find((evse) => evse.id === id)?.tariff;
      return current ? linesOf(current) : undefined;
    },
    read: (dispatch) => dispatch(readAgain(PersonalChargingApiTag.GetPersonalChargePoints)),
    isBrief: true,
  });
