import { useEffect, useId, useRef } from 'react';

import { countReturns } from '@/app/routes/onceInView';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { PRESS_COUNTS_MS } from '@/app/state/PRESS_COUNTS_MS';
import { useLastingWork } from '@/app/state/useLastingWork';
import { userStay } from '@/app/state/userStay';

import { useStableCallback } from '../stable_callback/useStableCallback';

/** From a press on, for as long as its user stays. */
export interface Visit {
  /**
   * Whether they look at this screen still. Ask it before a screen or a sheet opens: neither waits for anyone's return.
   * What they have pressed is sent also when they have gone on; where it isn't, tell them.
   */
  isHere: () => boolean;
  /**
   * Opens a page that they have to go through first, with what it opens itself. False when they don't come straight from
   * there: the visit is over then, and nothing is sent any more.
   */
  ask: (open: () => void) => Promise<boolean>;
}

/** The part of the app that the user is in, as it holds both the screen and the page that lies over it. */
const partInView = (screen: ReturnType<typeof useAppNavigation>) => {
  let part = screen.getParent();
  while (part && !part.isFocused()) part = part.getParent();
  return part;
};

/**
 * `act(async (visit) => …)` is how a press begins what takes time and leads on. Until that is done, further ones don't
 * count: those on this view, or with a `subject` all of the same, also after its user has left and come back.
 */
export const useVisit = (subject?: string) => {
  const navigation = useAppNavigation();
  const view = useId();
  const { alone, isRunning } = useLastingWork(subject ?? view);
  const goOn = useRef<() => void>(undefined);
  // A screen that goes while a page lies over it is no longer busy.
  useEffect(() => () => goOn.current?.(), []);

  const begin = (): Visit => {
    const stay = userStay.signal();
    let isOver = false;
    const isHere = () => !isOver && !stay.aborted && navigation.isFocused();
    const ask = async (open: () => void) => {
      const before = countReturns();
      const end = Date.now() + PRESS_COUNTS_MS;
      const isBack = new Promise<void>((resolve) => {
        goOn.current = resolve;
      });
      const stops = [navigation.addListener('focus', () => goOn.current?.())];
      open();
      const part = partInView(navigation);
      if (part) stops.push(part.addListener('blur', () => (isOver = true)));
      await isBack;
      stops.forEach((stop) => stop());
      isOver ||= countReturns() !== before || Date.now() > end;
      return isHere();
    };
    return { isHere, ask };
  };
  return {
    act: useStableCallback((work: (visit: Visit) => Promise<unknown>) => alone(() => work(begin()))),
    isActing: isRunning,
  };
};
