/** In a wide window, content keeps to a column in the middle. */
export const SCREEN_COLUMN = { width: '100%', maxWidth: 640, alignSelf: 'center' } as const;
