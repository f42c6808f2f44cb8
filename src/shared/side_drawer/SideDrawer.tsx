import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { LeftDrawer } from '@/app/routes/LeftDrawerContext';

import { DrawerLayer } from './DrawerLayer';

interface Props {
  ref?: Ref<LeftDrawer>;
  /** "start" is the side where lines begin. */
  side: 'start' | 'end';
  /** What a screen reader calls it. */
  label: string;
  /** Drawn only while the drawer is in sight. */
  children: ReactNode;
}

const SLIDE = { duration: 250 };

/** Slides in over its siblings. Only its handle opens it; a press beside it, Escape and Back close it. */
export const SideDrawer = ({ ref, ...layer }: Props) => {
  const [isInSight, setIsInSight] = useState(false);
  const openness = useSharedValue(0);
  /** The drawer may open again before the end of its closing has been reported. */
  const isClosing = useRef(false);

  const hide = () => {
    if (isClosing.current) setIsInSight(false);
  };
  const closeDrawer = () => {
    isClosing.current = true;
    openness.set(
      withTiming(0, SLIDE, (isFinished) => {
        if (isFinished) scheduleOnRN(hide);
      }),
    );
  };
  const openDrawer = () => {
    isClosing.current = false;
    setIsInSight(true);
    openness.set(withTiming(1, SLIDE));
  };
  useImperativeHandle(ref, () => ({ openDrawer, closeDrawer }));

  return isInSight && <DrawerLayer {...layer} openness={openness} onClose={closeDrawer} />;
};
