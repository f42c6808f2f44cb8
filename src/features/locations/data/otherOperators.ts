import type { EvseDetails, Profile } from '@/backend_client';

type Id = number | null | undefined;

/** Whether only saved methods can pay a session: true unless the EVSE is known to be of the user's operator. */
export const takesSavedMethodsOnly = (usersOperatorId: Id, evsesOperatorId: Id): boolean =>
  (usersOperatorId ?? null) !== (evsesOperatorId ?? null);

/** The EVSE's operator, if that is another than the user's: its terms and reservation rules hold there. */
export const hostOf = (
  { operatorId }: Pick<EvseDetails, 'operatorId'>,
  profile: Pick<Profile, 'operatorId'> | undefined,
): number | undefined => (operatorId && operatorId !== profile?.operatorId ? operatorId : undefined);
