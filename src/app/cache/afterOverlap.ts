import type { AppThunk } from '../state/AppDispatch';
import { api } from './api';
import type { Tag } from './readAgain';

/**
 * For a change that screens show before the backend has made it: the answer to a read that ran beside it may not know of
 * it, and take it back. Call this as the change begins, and what it gives once the change is made: then such a read, of
 * the endpoint with this name, is made again.
 */
export const afterOverlap =
  (endpointName: string, tag: Tag): AppThunk<() => void> =>
  (dispatch, getState) => {
    const start = Date.now();
    return () => {
      const hasOverlapped = Object.values(getState().api.queries).some(
        (read) =>
          read?.endpointName === endpointName &&
          (read.status === 'pending' || Number(read.fulfilledTimeStamp ?? 0) >= start),
      );
      if (hasOverlapped) dispatch(api.util.invalidateTags([tag]));
    };
  };
