// Each stands in for a hook of its name that another room is to bring.

/** Of `src/app/realtime`: connects, and subscribes to what concerns this user. */
export const useBroadcastUpdates = (_userId: number | undefined): void => undefined;
