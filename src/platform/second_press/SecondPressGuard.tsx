import { type ReactNode, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

import { isSecondPress, tellSecondPress } from './isSecondPress';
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

/** A button that comes under a finger that has just pressed takes no press: that was meant for what was there before. */
export const SecondPressGuard = ({ children }: { children: ReactNode }) => {
  const begun = useRef<Touch>(undefined);
  const press = useRef<Touch>(undefined);

  const begin = (event: GestureResponderEvent) => {
    const touch = toTouch(event);
    const { current: last } = press;
    // The first finger to leave ends the press of another.
    const isAlone = event.nativeEvent.touches.length === 1;
    const isSecond =
      isAlone && last && touch.time - last.time < SECOND_PRESS_MS && isNear(last, touch) && isGone(last, touch);
    tellSecondPress(isSecond ? event.nativeEvent.identifier : undefined);
    if (!isSecond) begun.current = touch;
    return false;
  };
  const end = (event: GestureResponderEvent) => {
    const touch = toTouch(event);
    const { current: first } = begun;
    if (first && !isSecondPress(event)) first.time = touch.time;
    // Who goes on pressing still means what was there first, until they have had the time to see what has come.
    const time = Math.min(touch.time, (first?.time ?? 0) + SECOND_PRESS_MS);
    press.current = first && isNear(first, touch) ? { ...first, time } : undefined;
  };
  return (
    <View onStartShouldSetResponderCapture={begin} onTouchEnd={end} style={styles.app}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ app: { flex: 1 } });
