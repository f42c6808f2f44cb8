import { userStay } from '../state/userStay';

/**
 * Sends changes of one thing one after the other: the backend keeps whichever reaches it last. Where there are several
 * things, `of` names the one: `inTurn(() => sdk…, locationId)`
 */
export const changesInTurn = () => {
  const last = new Map<unknown, Promise<unknown>>();
  userStay.atEachEnd(() => last.clear());
  return <Answer>(change: () => Promise<Answer>, of?: number): Promise<Answer> => {
    const answer = (last.get(of) ?? Promise.resolve()).then(change);
    last.set(
      of,
      answer.catch(() => {}),
    );
    return answer;
  };
};
