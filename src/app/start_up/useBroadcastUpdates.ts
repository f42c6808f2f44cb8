/** Stands in for the hook that `src/app/realtime` is to bring: connects, and subscribes to what concerns this user. */
export const useBroadcastUpdates = (_userId: number | undefined): void => undefined;
