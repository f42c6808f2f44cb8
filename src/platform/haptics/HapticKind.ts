export type HapticKind = 'impactHeavy' | 'impactMedium' | 'impactLight' | 'soft';
