import { type ReactNode, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

import { SECOND_PRESS_MS } from './SECOND_PRESS_MS';

/** Points between the two presses of one finger; one that moves further drags. */
const SAME_PLACE = 24;

const toTouch = ({ target, nativeEvent }: GestureResponderEvent) => {
  const { pageX: x, pageY: y, timestamp: time } = nativeEvent;
  return { target, words: target.textContent, x, y, time };
};
type Touch = ReturnType<typeof toTouch>;

const isNear = (one: Touch, other: Touch) => Math.hypot(one.x - other.x, one.y - other.y) < SAME_PLACE;

/** Whether what was pressed is gone. React uses views again, under other words. */
const isGone = ({ target, words }: Touch, now: Touch) =>
  !target.isConnected || (target === now.target && words !== now.words);

/** What comes under a finger that has just pressed takes no press: that was meant for what was there before. */
export const SecondPressGuard = ({ children }: { children: ReactNode }) => {
  const begun = useRef<Touch>(undefined);
  const press = useRef<Touch>(undefined);

  const begin = (event: GestureResponderEvent) => {
    const touch = toTouch(event);
    const { current: last } = press;
    const isSecond = last && touch.time - last.time < SECOND_PRESS_MS && isNear(last, touch);
    // Then no button is asked whether it takes the touch. If this view took it, a swipe couldn't scroll either.
    if (isSecond && isGone(last, touch)) event.stopPropagation();
    else begun.current = touch;
    return false;
  };
  const end = (event: GestureResponderEvent) => {
    const touch = toTouch(event);
    // A touch that was held back counts for the one before it: who goes on pressing still means what was there first.
    press.current = begun.current && isNear(begun.current, touch) ? { ...begun.current, time: touch.time } : undefined;
  };
  return (
    <View onStartShouldSetResponderCapture={begin} onTouchEnd={end} style={styles.app}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ app: { flex: 1 } });
