import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

import type { HapticKind } from './HapticKind';

const STYLES: Record<HapticKind, ImpactFeedbackStyle> = {
  impactHeavy: ImpactFeedbackStyle.Heavy,
  impactMedium: ImpactFeedbackStyle.Medium,
  impactLight: ImpactFeedbackStyle.Light,
  soft: ImpactFeedbackStyle.Soft,
};

/** Lets the device be felt, unless its user has switched that off. */
export const triggerFeedback = (kind: HapticKind): void => {
  impactAsync(STYLES[kind]).catch(() => undefined);
};
