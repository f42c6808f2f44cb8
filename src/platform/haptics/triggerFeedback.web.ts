import type { HapticKind } from './HapticKind';
import { vibrate } from './vibrate';

const MILLISECONDS: Record<HapticKind, number> = { impactHeavy: 60, impactMedium: 50, impactLight: 40, soft: 35 };

export const triggerFeedback = (kind: HapticKind): void => vibrate(MILLISECONDS[kind]);
