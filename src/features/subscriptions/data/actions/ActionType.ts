/** What the user is asked to confirm. */
export const ActionType = Object.freeze({
  /** A first plan, or one that has expired. */
  Activate: 0,
  /** A plan that was cancelled. */
  ReNew: 1,
  Switch: 2,
  Cancel: 3,
  /** Pay what could not be billed. */
  Failed: 4,
} as const);
export type ActionType = (typeof ActionType)[keyof typeof ActionType];

export type Activation = Exclude<ActionType, typeof ActionType.Cancel | typeof ActionType.Failed>;
