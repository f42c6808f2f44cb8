import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';

import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { THUMB_SIZE } from './sliderSizes';
import { nearestThumb, ratioOf, thumbTowards, valueAt, type SliderRange } from './sliderValues';

interface Slide {
  values: readonly number[];
  range: SliderRange;
  width: number;
  disabled: boolean;
  onMove: (thumb: number, to: number) => void;
}

/** The thumb that a finger holds, and its distance from the finger, in parts of the track. */
interface Grip {
  thumb: number;
  fromFinger: number;
  /** Where the finger came down. The gesture itself counts only from where it was recognised as a drag. */
  downAt: number;
}

/** Turns drags along the track and presses on it into new values. */
export const useSlide = ({ values, range, width, disabled, onMove }: Slide) => {
  const [isSliding, setIsSliding] = useState(false);
  const [grip, setGrip] = useState<Grip | null>(null);

  const ratioAt = (x: number) => {
    const fromStart = isRTLEnabled() ? width - x : x;
    return Math.max(0, Math.min(1, (fromStart - THUMB_SIZE / 2) / (width - THUMB_SIZE)));
  };
  /** Where two thumbs lie at one place, the direction of the drag decides which one moves. */
  const turn = ({ thumb, fromFinger, downAt }: Grip, x: number): Grip => {
    const isUp = ratioAt(x) > downAt;
    const travel = width - THUMB_SIZE;
    // Thumbs come no closer than a step, and a step may be wider than half of a thumb.
    const step = (range.step / (range.maximumValue - range.minimumValue)) * travel + 1;
    const reach = Math.min(THUMB_SIZE, Math.max(THUMB_SIZE / 2, step)) / travel;
    const meant = thumbTowards(values, thumb, isUp, range, reach);
    const apart = ratioOf(values[meant] ?? 0, range) - ratioOf(values[thumb] ?? 0, range);
    return { thumb: meant, fromFinger: fromFinger + apart, downAt };
  };
  const drag = Gesture.Pan()
    .runOnJS(true)
    .enabled(!disabled)
    // A finger that moves up or down scrolls the page instead.
    .activeOffsetX([-4, 4])
    .failOffsetY([-10, 10])
    .onBegin(({ x }) => {
      const ratio = ratioAt(x);
      const thumb = nearestThumb(values, ratio, range);
      const fromFinger = ratioOf(values[thumb] ?? 0, range) - ratio;
      const isOnThumb = Math.abs(fromFinger) * width < THUMB_SIZE;
      setGrip({ thumb, fromFinger: isOnThumb ? fromFinger : 0, downAt: ratio });
    })
    .onStart(({ x }) => {
      setIsSliding(true);
      // The gesture may begin and start before React draws anew.
      setGrip((held) => held && turn(held, x));
    })
    .onUpdate(({ x }) => {
      if (!grip) return;
      // The first update comes together with the start.
      const { thumb, fromFinger } = isSliding ? grip : turn(grip, x);
      onMove(thumb, valueAt(ratioAt(x) + fromFinger, range));
    })
    .onFinalize(() => {
      setIsSliding(false);
      setGrip(null);
    });

  const press = Gesture.Tap()
    .runOnJS(true)
    .enabled(!disabled)
    .onEnd(({ x }, isPressed) => {
      const ratio = ratioAt(x);
      if (isPressed) onMove(nearestThumb(values, ratio, range), valueAt(ratio, range));
    });

  return { isSliding, gesture: Gesture.Exclusive(drag, press) };
};
