import { tell } from '@/app/cache/tell';
import type { AppThunk } from '@/app/state/AppDispatch';
import { type ChargingSession, PaymentStatusEnum } from '@/backend_client';

import type { GivenSessionId } from './rules/GivenSessionId';
import { SessionReads } from './SessionReads';

const { getSession, getFullSession, getSessionUnpaid, getIdleFeeEligibleSession } = SessionReads.endpoints;

type SessionChange = (session: ChargingSession) => ChargingSession;

interface Notice {
  session: ChargingSession | null;
}

/** Changes the session in a notice, and removes the notice once that session is done with. */
const inNotice =
  (id: GivenSessionId, change: SessionChange, isDone: (session: ChargingSession) => boolean) =>
  (notice: Notice): Notice => {
    if (!notice.session || String(notice.session.id) !== String(id)) return notice;
    const session = change(notice.session);
    return { session: isDone(session) ? null : session };
  };

const isPaid = ({ paymentStatus }: ChargingSession) => paymentStatus === PaymentStatusEnum.Paid;
const hasLeft = ({ idleFeeEligible }: ChargingSession) => idleFeeEligible === false;

/** Changes a session wherever it is cached, except in the list of running ones. `orElse` adds an entry for it. */
export const changeSession =
  (id: GivenSessionId, change: SessionChange, orElse?: ChargingSession): AppThunk =>
  (dispatch) => {
    dispatch(tell(getSession, id, change, { orElse }));
    dispatch(tell(getFullSession, id, change));
    dispatch(tell(getSessionUnpaid, undefined, inNotice(id, change, isPaid)));
    dispatch(tell(getIdleFeeEligibleSession, undefined, inNotice(id, change, hasLeft)));
  };
