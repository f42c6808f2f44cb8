import { userStay } from '../state/userStay';

/** Sends changes of one thing one after the other: the backend keeps whichever reaches it last. */
export const changesInTurn = () => {
  let last: Promise<unknown> = Promise.resolve();
  userStay.atEachEnd(() => {
    last = Promise.resolve();
  });
  return <Answer>(change: () => Promise<Answer>): Promise<Answer> => {
    const answer = last.then(change);
    last = answer.catch(() => {});
    return answer;
  };
};
