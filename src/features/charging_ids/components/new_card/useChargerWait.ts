import { useCallback, useEffect, useRef } from 'react';

import { mayHaveActed } from '@/app/cache/lost_answers/mayHaveActed';
import { userStay } from '@/app/state/userStay';

import { useDeleteRegisterRfIdMutation, useRegisterRfIdMutation } from '../../data/RfIdEndpoints';

/** While a charger waits, whatever card is held to it becomes the user's. So no wait outlasts its screen. */
export const useChargerWait = () => {
  const [register, registration] = useRegisterRfIdMutation();
  const [unregister] = useDeleteRegisterRfIdMutation();
  const mayWait = useRef<Promise<boolean>>(undefined);

  const begin = (evse_identifier: string) => {
    const answer = register({ evse_identifier });
    mayWait.current = answer.then(({ data, error }) => (error ? mayHaveActed(error) : Boolean(data.timeout)));
    return answer;
  };

  /** Call this when a card or the time limit has ended the wait: the charger then needn't be told. */
  const forget = () => {
    mayWait.current = undefined;
  };

  /** Ends the wait; false when the charger couldn't be told. */
  const end = useCallback(async () => {
    if ((await mayWait.current) && (await unregister()).error) return false;
    mayWait.current = undefined;
    return true;
  }, [unregister]);

  useEffect(() => userStay.forThisUser(() => void end()), [end]);

  return { registration, begin, forget, end };
};
