/*
 * Holds back the requests of an axios instance, each for a number of seconds that is fixed or
 * drawn anew from a range.
 */
import type { AxiosInstance } from 'axios';

/** Seconds. */
export interface ThrottleOptions {
  min?: number;
  max?: number;
  fixed?: number;
}

export const getThrottleDelay = (options?: ThrottleOptions): number => {
  const { min, max, fixed = 3 } = options ?? {};
  // Both ends are included: 2 and 4 give floor(random * 3 + 2), so 2, 3 or 4. A `min` of 0 counts
  // as unset.
  return min && max ? Math.floor(Math.random() * (max - min + 1) + min) : fixed;
};

/** Delays every request, to see the app on a slow connection. */
export const throttlePlugin = (http: AxiosInstance, options?: ThrottleOptions): void => {
  http.interceptors.request.use(async (request) => {
    const delay = getThrottleDelay(options) * 1000;
    console.log(`Throttling request for ${delay} ms`);
    await new Promise((resolve) => setTimeout(resolve, delay));
    return request;
  });
};
