import { useEffect, useId, useRef } from 'react';

import { countReturns } from '@/app/routes/onceInView';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { PRESS_COUNTS_MS } from '@/app/state/PRESS_COUNTS_MS';
import { useLastingWork } from '@/app/state/useLastingWork';
import { userStay } from '@/app/state/userStay';

import { useStableCallback } from '../stable_callback/useStableCallback';

/** What a press can ask while it is under way. It begins with the press, and ends when its user leaves. */
export interface Visit {
  /**
   * Whether the user still looks at this screen. Ask before you open a screen or a sheet: neither may come up later,
   * elsewhere. What the user has pressed is sent also when they have gone on; if you don't send it, tell them.
   */
  isHere: () => boolean;
  /**
   * Opens a page that the user has to go through first, and that may open others. True when they come straight back;
   * false when they have been elsewhere: then the visit is over, and nothing may be sent any more.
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
 * `act(async (visit) => …)` runs a press that takes time and leads on. Meanwhile further presses on this view are
 * ignored; with a `subject`, all those on the same subject, also after the screen was left and opened again.
 */
export const useVisit = (subject?: string) => {
  const navigation = useAppNavigation();
  const view = useId();
  const { alone, isRunning } = useLastingWork(subject ?? view);
  const goOn = useRef<() => void>(undefined);
  // A screen that closes while it waits for a page above it must not stay busy.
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
