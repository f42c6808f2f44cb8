import type { AppThunk } from '@/app/state/AppDispatch';

import { PersonalChargingEndpoints } from './PersonalChargingEndpoints';

const { getPersonalChargePoints, rereadPersonalChargePoints } = PersonalChargingEndpoints.endpoints;

/** For when events may have been missed: a start or a stop would wait for them for ever. A failure changes nothing. */
export const catchUpWithHomeChargers = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!getPersonalChargePoints.select()(getState()).data) return;
  await dispatch(rereadPersonalChargePoints.initiate(undefined, { track: false }));
};
