import { againIfLost } from '@/app/cache/lost_answers/againIfLost';
import { ifTold } from '@/app/cache/lost_answers/ifTold';
import { orFindOut } from '@/app/cache/lost_answers/orFindOut';
import type { ChargingSession, SDK, SessionId, StartSessionPayload } from '@/backend_client';

type Look<Session = ChargingSession> = () => Promise<Session | undefined>;

const sessionIn = ({ session }: { session: ChargingSession }) => session;

/** What drivers have done with a session. Home sessions stand at their charger, others in a list: there `look` finds them. */
export const sessionActions = (sdk: SDK, orLook = orFindOut) => ({
  start: (payload: StartSessionPayload, look: Look) =>
    orLook(sdk.sessions().createSessionStart({ payload }).then(sessionIn), look),

  /** Skips the random delay with which home chargers spare the grid. */
  boost: (session_id: SessionId, look: Look) =>
    orLook(sdk.sessions().createSessionBoost({ session_id }).then(sessionIn), look),

  /** Null for a session that has left its charger already. */
  stop: (session_id: SessionId, look: Look<ChargingSession | null>) => {
    const end = async () => (await sdk.sessions().createSessionEnd({ session_id })).session ?? null;
    return againIfLost(() => orLook(end(), ifTold(look)));
  },
});
