import { createAppStore } from './createAppStore';

/** The app's whole state, from the first line of code to the end of the process. */
export const store = createAppStore();
