import { type ReactNode, useEffect } from 'react';

import { SECOND_PRESS_MS } from './SECOND_PRESS_MS';

/** Milliseconds for which the place of a press is watched: an answer may take that long to change the screen. */
const WATCHED_FOR = 1200;
/** A finger that moves further drags. */
const STILL = 10;
const FINGER = 48;

/** What answers a press. A slider and the map are dragged, which begins with one. */
const CONTROLS =
  'a, button, input, select, textarea, summary, [role="button"], [tabindex="0"]:not([role="slider"], [role="region"])';

/** What a press on an element is meant for: a control that React uses again under another name is another one. */
const meaningOf = (element: Element | null | undefined) => {
  const control = element?.closest(CONTROLS);
  return { target: control ?? element, name: control && (control.ariaLabel ?? control.textContent) };
};
type Meaning = ReturnType<typeof meaningOf>;

const isSame = (one: Meaning, other: Meaning) => one.target === other.target && one.name === other.name;

/** An opening dialog takes the presses itself at first: the buttons in it have come with it. */
const isOpeningDialog = ({ target }: Meaning) => target?.role === 'dialog';

const isNews = (now: Meaning, before: Meaning) => {
  if (isSame(now, before)) return false;
  if (isOpeningDialog(now)) return true;
  if (isOpeningDialog(before) && before.target?.contains(now.target ?? null)) return false;
  if (now.name !== null) return true;
  // Where a control has gone, a finger also takes one that lies beside its place. The map is dragged there.
  return before.name !== null && !before.target?.isConnected && !now.target?.closest('[role="region"]');
};

const guardFingers = (signal: AbortSignal) => {
  // A real element, so that what tests the app sees that the place is covered, and waits.
  const shield = document.createElement('div');
  shield.ariaHidden = 'true';
  let uncovering: ReturnType<typeof setTimeout> | undefined;
  const keep = () => {
    clearTimeout(uncovering);
    uncovering = setTimeout(() => shield.remove(), SECOND_PRESS_MS);
  };
  shield.onmousedown = (event) => {
    // Else the press would take the focus away.
    event.preventDefault();
    // Who goes on pressing still means what was there first.
    keep();
  };
  const cover = (x: number, y: number) => {
    shield.style.cssText = `position: fixed; z-index: 2147483647; width: ${FINGER}px; height: ${FINGER}px;
      left: ${x - FINGER / 2}px; top: ${y - FINGER / 2}px;`;
    // Nothing outside of an open dialog can lie above it.
    const dialogs = document.querySelectorAll('dialog[open]');
    (dialogs[dialogs.length - 1] ?? document.body).append(shield);
    keep();
  };

  const meaningAt = (x: number, y: number) =>
    meaningOf(document.elementsFromPoint(x, y).find((element) => element !== shield));
  let press = { x: 0, y: 0, meaning: meaningOf(null) };
  /** What lay at the place of the press when last looked. */
  let seen = press.meaning;
  let watchedUntil = 0;
  let frame = 0;
  const look = () => {
    cancelAnimationFrame(frame);
    if (performance.now() > watchedUntil) return;
    const { x, y, meaning } = press;
    const found = meaningAt(x, y);
    // The next screen's "Back" is meant as well, and so is a pin that is drawn anew.
    if (found.name && found.name === meaning.name) shield.remove();
    else if (isNews(found, seen)) cover(x, y);
    seen = found;
    frame = requestAnimationFrame(look);
  };
  const down = ({ clientX: x, clientY: y }: PointerEvent) => {
    // The screen may have changed since the last frame.
    look();
    if (document.elementFromPoint(x, y) === shield) return;
    press = { x, y, meaning: meaningAt(x, y) };
    watchedUntil = 0;
  };
  const up = ({ clientX, clientY }: PointerEvent) => {
    if (Math.hypot(clientX - press.x, clientY - press.y) > STILL) return;
    seen = press.meaning;
    watchedUntil = performance.now() + WATCHED_FOR;
    look();
  };
  // Who scrolls presses no second time. A swipe scrolls only what lies below it when it begins to move.
  const rest = () => {
    watchedUntil = 0;
    shield.remove();
  };
  shield.onpointerdown = ({ pointerType }) => {
    if (pointerType === 'touch') shield.style.pointerEvents = 'none';
  };
  shield.onpointerup = () => (shield.style.pointerEvents = '');
  addEventListener('pointerdown', down, { capture: true, signal });
  addEventListener('pointerup', up, { capture: true, signal });
  addEventListener('pointercancel', rest, { capture: true, signal });
  addEventListener('wheel', rest, { capture: true, passive: true, signal });
};

/** Whether what was pressed takes no more presses: then the app has moved the focus, not the user. */
const isDone = ({ target, name }: Meaning, now: Meaning) =>
  !target?.isConnected ||
  target.matches(':disabled, [aria-disabled="true"]') ||
  (target === now.target && name !== now.name);

const guardKeys = (signal: AbortSignal) => {
  let last: { key: string; time: number; meaning: Meaning } | undefined;
  const down = (event: KeyboardEvent) => {
    const { key, repeat, timeStamp: time, target } = event;
    const meaning = meaningOf(target instanceof Element ? target : null);
    const isSecond = last?.key === key && (repeat || time - last.time < SECOND_PRESS_MS);
    if (last && isSecond && (key === 'Enter' || key === ' ') && isDone(last.meaning, meaning)) {
      // Who goes on pressing still means what was there first.
      last.time = time;
      event.preventDefault();
      event.stopImmediatePropagation();
    } else last = { key, time, meaning };
  };
  const forget = () => (last = undefined);
  addEventListener('keydown', down, { capture: true, signal });
  addEventListener('input', forget, { capture: true, signal });
};

/** What comes under a finger that has just pressed takes no press: that was meant for what was there before. */
export const SecondPressGuard = ({ children }: { children: ReactNode }) => {
  useEffect(() => {
    const guard = new AbortController();
    guardFingers(guard.signal);
    guardKeys(guard.signal);
    return () => guard.abort();
  }, []);
  return children;
};
