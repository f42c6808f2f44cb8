import { isRecord } from './isRecord';

/** Why a request failed, as plain data: it lies in the cache and is shown by screens. */
export interface RequestError {
  message: string;
  /** The HTTP client's own code, "ECONNABORTED" for a time-out; absent when the failure came from elsewhere. */
  code?: string;
  /** Absent when no answer came. */
  response?: { status: number; data: unknown };
}

export const toRequestError = (error: unknown): RequestError => {
  if (!isRecord(error)) return { message: String(error) };
  const { message, code, response } = error;
  return {
    message: typeof message === 'string' ? message : '',
    ...(typeof code === 'string' && { code }),
    ...(isRecord(response) && { response: { status: Number(response.status), data: response.data } }),
  };
};
