/** What the user is asked to confirm. */
export const ActionType = Object.freeze({
  /** Begin a first plan, or one after another has expired. */
  Activate: 0,
  /** Renew a cancelled plan. */
  ReNew: 1,
  Switch: 2,
  Cancel: 3,
  /** Pay what could not be billed. */
  Failed: 4,
} as const);
export type ActionType = (typeof ActionType)[keyof typeof ActionType];

export type Activation = Exclude<ActionType, typeof ActionType.Cancel | typeof ActionType.Failed>;
