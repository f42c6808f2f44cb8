import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { LeftDrawer } from '@/app/routes/LeftDrawerContext';

import { DrawerLayer } from './DrawerLayer';

interface Props {
  ref?: Ref<LeftDrawer>;
  /** Where lines begin, or where they end. */
  side: 'start' | 'end';
  /** What a screen reader calls it. */
  label: string;
  /** There only while the drawer is in sight. */
  children: ReactNode;
}

const SLIDE = { duration: 250 };

/** Slides in over its siblings. Only its handle opens it; a press beside it, Escape and Android's back button close it. */
export const SideDrawer = ({ ref, ...layer }: Props) => {
  const [isInSight, setIsInSight] = useState(false);
  const openness = useSharedValue(0);

  const closeDrawer = () => {
    // Its end would else come after an opening in the same moment.
    if (!isInSight) return;
    openness.set(
      withTiming(0, SLIDE, (isFinished) => {
        if (isFinished) scheduleOnRN(setIsInSight, false);
      }),
    );
  };
  const openDrawer = () => {
    setIsInSight(true);
    openness.set(withTiming(1, SLIDE));
  };
  useImperativeHandle(ref, () => ({ openDrawer, closeDrawer }));

  return isInSight && <DrawerLayer {...layer} openness={openness} onClose={closeDrawer} />;
};
