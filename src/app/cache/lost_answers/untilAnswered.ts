import { userStay } from '../../state/userStay';
import { pause } from '../pause';
import { askingPace } from './askingPace';
import { mayHaveActed } from './mayHaveActed';

export const pauseBetweenReads = (): Promise<void> => pause(askingPace.pauseMs);

/** Reads until the backend answers or refuses: where one answer is lost, the network is mostly gone for a while. */
export const untilAnswered = async <Answer>(read: () => Promise<Answer>): Promise<Answer> => {
  const isSameUser = userStay.sameUser();
  for (;;) {
    try {
      return await read();
    } catch (error) {
      if (!mayHaveActed(error)) throw error;
      await pauseBetweenReads();
      if (!isSameUser()) throw error;
    }
  }
};
