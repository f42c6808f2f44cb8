/** For a surface that does what a control on it does: keys and screen readers get only that one. */
export const forFingersOnly = { accessible: false, tabIndex: -1 } as const;
