/**
 * For a surface that does the same as a control on it: keyboards and screen readers only reach the control. By
 * `aria-busy` the guard against second presses knows that it acts.
 */
export const forFingersOnly = { accessible: false, 'aria-busy': false, tabIndex: -1 } as const;
