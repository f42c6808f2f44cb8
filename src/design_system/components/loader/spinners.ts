import type { ViewStyle } from 'react-native';
import { css, type CSSAnimationKeyframes } from 'react-native-reanimated';

import type { LoaderType } from '../../types/LoaderType';

interface Movement {
  keyframes: ReturnType<typeof css.keyframes>;
  /** Milliseconds of one round. */
  duration: number;
  /** Below zero, the part moves as if it had started so long ago. */
  delay?: number;
  easing?: 'linear' | 'ease-in-out';
}

/** One shape in the spinner's colour; `x`, `y`, `width`, `height` are shares of the spinner's size. */
export interface SpinnerPart {
  x: number;
  y: number;
  width: number;
  height: number;
  round?: boolean;
  opacity?: number;
  origin?: ViewStyle['transformOrigin'];
  movement: Movement;
  /** Degrees by which the part's whole square is turned round the spinner's centre. */
  angle?: number;
  /** Moves the part's whole square. */
  orbit?: Movement;
}

export interface Spinner {
  parts: SpinnerPart[];
  angle?: number;
  /** Moves all parts together. */
  turn?: Movement;
}

type Frame = CSSAnimationKeyframes[string];

const { keyframes } = css;

const scale = (value: number): Frame => ({ transform: [{ scale: value }] });
const rotate = (degrees: number): Frame => ({ transform: [{ rotate: `${degrees}deg` }] });
const several = (count: number, part: (index: number) => SpinnerPart) =>
  Array.from({ length: count }, (_, i) => part(i));

const fullTurn = keyframes({ '0%': rotate(0), '100%': rotate(360) });
const swell = keyframes({ '0%, 100%': scale(0), '50%': scale(1) });
const swellAndRest = keyframes({ '0%, 80%, 100%': scale(0), '40%': scale(1) });

const flowing = keyframes({ '0%, 80%, 100%': scale(0.3), '40%': scale(1) });
const chasing = keyframes({ '0%': rotate(0), '80%, 100%': rotate(360) });
const shrinkAndBack = keyframes({ '0%, 100%': scale(1), '50%': scale(0.4) });
const waving = keyframes({ '0%, 40%, 100%': { transform: [{ scaleY: 0.4 }] }, '20%': { transform: [{ scaleY: 1 }] } });
const blinkOut = keyframes({ '0%, 70%, 100%': scale(1), '35%': scale(0) });

const onARing = (movement: Omit<Movement, 'delay'>) =>
  several(12, (index) => ({
    x: 0.425,
    y: 0,
    width: 0.15,
    height: 0.15,
    round: true,
    angle: 30 * index,
    movement: { ...movement, delay: 100 * index - 1200 },
  }));

const flip = (x: number, y: number, opacity: number): Frame => ({
  opacity,
  transform: [{ perspective: 140 }, { rotateX: `${x}deg` }, { rotateY: `${y}deg` }],
});

const folding = keyframes({
  '0%, 10%': flip(-180, 0, 0),
  '25%, 75%': flip(0, 0, 1),
  '90%, 100%': flip(0, 180, 0),
});

const GRID_DELAYS = [200, 300, 400, 100, 200, 300, 0, 100, 200];

export const SPINNERS: Readonly<Record<LoaderType, Spinner>> = {
  flow: {
    parts: several(3, (index) => ({
      x: 0.375 * index,
      y: 0.375,
      width: 0.25,
      height: 0.25,
      round: true,
      movement: {
        keyframes: flowing,
        duration: 1400,
        delay: 150 * index - 1400,
      },
    })),
  },
  bounce: {
    parts: several(2, (index) => ({
      x: 0,
      y: 0,
      width: 1,
      height: 1,
      round: true,
      opacity: 0.6,
      movement: { keyframes: swell, duration: 2000, delay: -1000 * index },
    })),
  },
  pulse: {
    parts: [
      {
        x: 0,
        y: 0,
        width: 1,
        height: 1,
        round: true,
        movement: {
          keyframes: keyframes({ '0%': { ...scale(0), opacity: 1 }, '100%': { ...scale(1), opacity: 0 } }),
          duration: 1200,
        },
      },
    ],
  },
  swing: {
    turn: { keyframes: fullTurn, duration: 1800, easing: 'linear' },
    parts: several(2, (index) => ({
      x: 0.275,
      y: 0.55 * index,
      width: 0.45,
      height: 0.45,
      round: true,
      movement: { keyframes: swell, duration: 2000, delay: -1000 * index },
    })),
  },
  chase: {
    turn: { keyframes: fullTurn, duration: 2500, easing: 'linear' },
    parts: several(6, (index) => ({
      x: 0,
      y: 0,
      width: 0.25,
      height: 0.25,
      round: true,
      orbit: {
        keyframes: chasing,
        duration: 2000,
        delay: 100 * index - 1100,
      },
      movement: {
        keyframes: shrinkAndBack,
        duration: 2000,
        delay: 100 * index - 1100,
      },
    })),
  },
  wave: {
    parts: several(5, (index) => ({
      x: 0.2125 * index,
      y: 0,
      width: 0.15,
      height: 1,
      movement: {
        keyframes: waving,
        duration: 1200,
        delay: 100 * index - 1200,
      },
    })),
  },
  circle: { parts: onARing({ keyframes: swellAndRest, duration: 1200 }) },
  circleFade: {
    parts: onARing({
      keyframes: keyframes({ '0%, 39%, 100%': { ...scale(0.6), opacity: 0 }, '40%': { ...scale(1), opacity: 1 } }),
      duration: 1200,
    }),
  },
  grid: {
    parts: GRID_DELAYS.map((delay, index) => ({
      x: (index % 3) / 3,
      y: Math.floor(index / 3) / 3,
      width: 1 / 3,
      height: 1 / 3,
      movement: {
        keyframes: blinkOut,
        duration: 1300,
        delay: delay - 1300,
      },
    })),
  },
  fold: {
    angle: 45,
    parts: several(4, (index) => ({
      x: 0,
      y: 0,
      width: 0.5,
      height: 0.5,
      angle: 90 * index,
      origin: '100% 100%',
      movement: {
        keyframes: folding,
        duration: 2400,
        delay: 300 * index - 2400,
        easing: 'linear',
      },
    })),
  },
};

export const animationStyle = ({
  keyframes: animationName,
  duration,
  delay = 0,
  easing = 'ease-in-out',
}: Movement) => ({
  animationName,
  animationDuration: duration,
  animationDelay: delay,
  animationTimingFunction: easing,
  animationIterationCount: 'infinite' as const,
});
