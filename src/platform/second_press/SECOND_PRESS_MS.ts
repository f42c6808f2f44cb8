/** How long the second half of a double press may take to come. */
export const SECOND_PRESS_MS = 500;
