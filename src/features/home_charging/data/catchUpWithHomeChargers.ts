import type { AppThunk } from '@/app/state/AppDispatch';

import { PersonalChargingEndpoints } from './PersonalChargingEndpoints';

const { getPersonalChargePoints, rereadPersonalChargePoints } = PersonalChargingEndpoints.endpoints;

/** Reads the chargers again when events may have been missed, such as a stop. A failure changes nothing. */
export const catchUpWithHomeChargers = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!getPersonalChargePoints.select()(getState()).data) return;
  await dispatch(rereadPersonalChargePoints.initiate(undefined, { track: false }));
};
