/** For a surface that does the same as a control on it: keyboards and screen readers only reach the control. */
export const forFingersOnly = { accessible: false, tabIndex: -1 } as const;
