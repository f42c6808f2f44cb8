import { AndroidHaptics, performAndroidHapticsAsync } from 'expo-haptics';

import type { HapticKind } from './HapticKind';

const TYPES: Record<HapticKind, AndroidHaptics> = {
  impactHeavy: AndroidHaptics.Long_Press,
  impactMedium: AndroidHaptics.Context_Click,
  impactLight: AndroidHaptics.Keyboard_Tap,
  soft: AndroidHaptics.Clock_Tick,
};

/** The system's own kinds: they heed its settings, and use the vibrator where there is nothing finer. */
export const triggerFeedback = (kind: HapticKind): void => {
  performAndroidHapticsAsync(TYPES[kind]).catch(() => undefined);
};
