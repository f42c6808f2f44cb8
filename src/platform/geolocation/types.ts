export interface Position {
  latitude: number;
  longitude: number;
}

/** As browsers number them. */
export const GeolocationErrorCode = Object.freeze({
  PERMISSION_DENIED: 1,
  POSITION_UNAVAILABLE: 2,
  TIMEOUT: 3,
} as const);
export type GeolocationErrorCode = (typeof GeolocationErrorCode)[keyof typeof GeolocationErrorCode];

export type PositionAnswer =
  | { position: Position; error?: undefined }
  | { position?: undefined; error: GeolocationErrorCode };

export const POSITION_TIMEOUT = 15_000;

/** Both ask the user for permission first, unless they have refused for good. */
export interface Geolocation {
  /** Tells where the device is, now and whenever it has moved, until the returned function is called. */
  watchPosition: (listener: (answer: PositionAnswer) => void) => () => void;
  /** A fresh and exact position. On return to the app `mayAsk` is false: the user would be asked each time. */
  currentPosition: (mayAsk?: boolean) => Promise<PositionAnswer>;
}
