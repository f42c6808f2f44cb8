import { type ReactNode, useEffect } from 'react';

import { SECOND_PRESS_MS } from './SECOND_PRESS_MS';

/** Milliseconds for which the place of a press is watched: an answer may take that long to change the screen. */
const WATCHED_FOR = 1200;
/** A finger that moves further drags. */
const STILL = 10;
const FINGER = 48;

/** Buttons and rows that do something, as they tell whether they are at it; choices; frames, where anything may be. */
const ACTING = 'button[aria-busy], [tabindex="-1"][aria-busy], dialog button, [aria-checked], iframe';
/** What else answers a press, most often by leading to another page. */
const WAYS = 'a, button, [role="button"], [role="tab"]';

const nameOf = ({ ariaLabel, textContent }: Element) => ariaLabel ?? textContent;

const guardFingers = (signal: AbortSignal) => {
  // A real element, so that what tests the app sees that the place is covered, and waits.
  const shield = document.createElement('div');
  shield.ariaHidden = 'true';
  let coveredAt = 0;
  let uncovering: ReturnType<typeof setTimeout> | undefined;
  const keep = () => {
    clearTimeout(uncovering);
    uncovering = setTimeout(() => shield.remove(), SECOND_PRESS_MS);
  };
  const cover = (x: number, y: number) => {
    shield.style.cssText = `position: fixed; z-index: 2147483647; width: ${FINGER}px; height: ${FINGER}px;
      left: ${x - FINGER / 2}px; top: ${y - FINGER / 2}px;`;
    // Nothing outside of an open dialog can lie above it.
    const dialogs = document.querySelectorAll('dialog[open]');
    (dialogs[dialogs.length - 1] ?? document.body).append(shield);
    coveredAt = performance.now();
    keep();
  };

  /** The button that a finger hits there: one beside it, if nothing below it answers. */
  const buttonAt = (x: number, y: number) => {
    for (const beside of [0, FINGER / 2, -FINGER / 2]) {
      const hit = document.elementsFromPoint(x, y + beside).find((element) => element !== shield);
      const button = hit?.closest(ACTING);
      // React uses elements again, under other names.
      if (button) return { button, name: nameOf(button) };
      if (!beside && hit?.closest(WAYS)) return undefined;
    }
    return undefined;
  };

  let press: { x: number; y: number; name?: string | null } = { x: 0, y: 0 };
  /** What lay at the place of the press when last looked. */
  let seen: ReturnType<typeof buttonAt>;
  let watchedUntil = 0;
  let frame = 0;
  const look = () => {
    cancelAnimationFrame(frame);
    if (performance.now() > watchedUntil) return;
    const found = buttonAt(press.x, press.y);
    // The next page's "Continue" is meant as well.
    const isMeant = found !== undefined && found.name === press.name;
    const isNews = found !== undefined && !isMeant && (found.button !== seen?.button || found.name !== seen.name);
    if (isMeant) shield.remove();
    if (isNews) cover(press.x, press.y);
    seen = found;
    frame = requestAnimationFrame(look);
  };
  const down = ({ clientX: x, clientY: y }: PointerEvent) => {
    // The screen may have changed since the last frame.
    look();
    if (document.elementFromPoint(x, y) === shield) return;
    watchedUntil = 0;
    seen = buttonAt(x, y);
    press = { x, y, name: seen?.name };
  };
  const up = ({ clientX, clientY }: PointerEvent) => {
    shield.style.pointerEvents = '';
    if (Math.hypot(clientX - press.x, clientY - press.y) > STILL) return;
    watchedUntil = performance.now() + WATCHED_FOR;
    look();
  };
  // Who scrolls presses no second time.
  const rest = () => {
    watchedUntil = 0;
    shield.remove();
  };
  shield.onpointerdown = ({ pointerType }) => {
    // A swipe scrolls only what lies below it when it begins to move.
    if (pointerType === 'touch') shield.style.pointerEvents = 'none';
  };
  shield.onmousedown = (event) => {
    // Else the press would take the focus away.
    event.preventDefault();
    // Who goes on pressing still means what was there first, until they have had the time to see what has come.
    if (performance.now() - coveredAt < SECOND_PRESS_MS) keep();
  };
  addEventListener('pointerdown', down, { capture: true, signal });
  addEventListener('pointerup', up, { capture: true, signal });
  addEventListener('pointercancel', rest, { capture: true, signal });
  addEventListener('wheel', rest, { capture: true, passive: true, signal });
};

const guardKeys = (signal: AbortSignal) => {
  let last: { key: string; time: number; target: Element; name: string | null } | undefined;
  /** Whether what was pressed takes no more presses: then the app has moved the focus, not the user. */
  const isLastDone = () =>
    last !== undefined &&
    (!last.target.isConnected ||
      last.target.matches(':disabled, [aria-disabled="true"]') ||
      last.name !== nameOf(last.target));
  const down = (event: KeyboardEvent) => {
    const { key, repeat, timeStamp: time, target } = event;
    if (!(target instanceof Element)) return;
    const isSecond = last?.key === key && (repeat || time - last.time < SECOND_PRESS_MS);
    if (last && isSecond && (key === 'Enter' || key === ' ') && target.matches(ACTING) && isLastDone()) {
      // Who goes on pressing still means what was there first.
      last.time = time;
      event.preventDefault();
      event.stopImmediatePropagation();
    } else last = { key, time, target, name: nameOf(target) };
  };
  const forget = () => (last = undefined);
  addEventListener('keydown', down, { capture: true, signal });
  addEventListener('input', forget, { capture: true, signal });
};

/** A button that comes under a finger that has just pressed takes no press: that was meant for what was there before. */
export const SecondPressGuard = ({ children }: { children: ReactNode }) => {
  useEffect(() => {
    const guard = new AbortController();
    guardFingers(guard.signal);
    guardKeys(guard.signal);
    return () => guard.abort();
  }, []);
  return children;
};
