export const ChargeSessionType = Object.freeze({ Home: 'home', Public: 'public' } as const);
export type ChargeSessionType = (typeof ChargeSessionType)[keyof typeof ChargeSessionType];
