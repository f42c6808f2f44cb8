/*
 * Asks for the pin of one location and turns a failure into a general error that keeps the
 * original as its `cause`.
 */
import type { CountryCode, LocationId, Pin, SDK } from '@/backend_client';

export interface PinRequest {
  id: LocationId;
  operatorCountry?: CountryCode;
}

export const getPinById = async (sdk: SDK, request: PinRequest): Promise<{ pins?: Pin[] }> => {
  try {
    // Without `await`, a rejected promise would leave the function before `catch` could see it.
    return await sdk.locations().getPinById(request);
  } catch (cause) {
    throw new Error('Failed to fetch pin by id', { cause });
  }
};
