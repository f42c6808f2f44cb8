import { againIfLost } from '@/app/cache/lost_answers/againIfLost';
import { ifTold } from '@/app/cache/lost_answers/ifTold';
import { orFindOut } from '@/app/cache/lost_answers/orFindOut';
import type { ChargingSession, SDK, SessionId, StartSessionPayload } from '@/backend_client';

type Look<Session = ChargingSession> = () => Promise<Session | undefined>;

const sessionIn = ({ session }: { session: ChargingSession }) => session;

/** Start, boost and stop, at home and in public. `look` finds the session when an answer is lost. */
export const sessionActions = (sdk: SDK, orLook = orFindOut) => ({
  start: (payload: StartSessionPayload, look: Look) =>
    orLook(sdk.sessions().createSessionStart({ payload }).then(sessionIn), look),

  /** Skips the random delay by which home chargers spare the grid. */
  boost: (session_id: SessionId, look: Look) =>
    orLook(sdk.sessions().createSessionBoost({ session_id }).then(sessionIn), look),

  /** Null if the session has already left its charger. */
  stop: (session_id: SessionId, look: Look<ChargingSession | null>) => {
    const end = async () => (await sdk.sessions().createSessionEnd({ session_id })).session ?? null;
    return againIfLost(() => orLook(end(), ifTold(look)));
  },
});
