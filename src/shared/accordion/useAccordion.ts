/*
 * Moves a panel by two shared values, how far it is open and how high its content is, while React
 * state decides whether the content is drawn at all.
 */
import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const MOVE = { duration: 250 };

/** The state and movement of a panel that opens below its header. The panel is as high as its content. */
export const useAccordion = () => {
  const [isOpen, setIsOpen] = useState(false);
  /** Stays true while the panel closes. */
  const [isContentDrawn, setIsContentDrawn] = useState(false);
  const progress = useSharedValue(0);
  const contentHeight = useSharedValue(0);
  // Half open with content 200 high, the wrapper is 0.5 × 200 = 100 high.
  const wrapperStyle = useAnimatedStyle(() => ({ height: progress.get() * contentHeight.get() }));

  const setOpen = useCallback(
    (willBeOpen: boolean) => {
      setIsOpen(willBeOpen);
      if (willBeOpen) setIsContentDrawn(true);
      progress.set(
        withTiming(willBeOpen ? 1 : 0, MOVE, (isFinished) => {
          // Opening again during the closing ends that movement with `isFinished` false, so the
          // content stays. The callback runs on the UI thread and must hand the state change back
          // to React's.
          if (isFinished && !willBeOpen) scheduleOnRN(setIsContentDrawn, false);
        }),
      );
    },
    [progress],
  );

  const onContentLayout = useCallback(
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      // Zero means not measured yet: the first height applies at once, leaving the opening to
      // `progress` alone. Later changes glide.
      const isFirst = contentHeight.get() === 0;
      contentHeight.set(isFirst ? layout.height : withTiming(layout.height, MOVE));
    },
    [contentHeight],
  );

  return { isOpen, isContentDrawn, setOpen, progress, wrapperStyle, onContentLayout };
};
