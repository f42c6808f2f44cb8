import type { EvseDetails, Profile } from '@/backend_client';

type Id = number | null | undefined;

/** Whether a session is paid with saved methods alone, as at any EVSE that isn't known to be the user's operator's. */
export const takesSavedMethodsOnly = (usersOperatorId: Id, evsesOperatorId: Id): boolean =>
  (usersOperatorId ?? null) !== (evsesOperatorId ?? null);

/** The other operator whose terms and reservation rules hold at an EVSE, where it names one. */
export const hostOf = (
  { operatorId }: Pick<EvseDetails, 'operatorId'>,
  profile: Pick<Profile, 'operatorId'> | undefined,
): number | undefined => (operatorId && operatorId !== profile?.operatorId ? operatorId : undefined);
