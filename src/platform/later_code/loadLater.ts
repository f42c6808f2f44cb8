import { restartApp } from '../restart/restartApp';
import { isReleaseGone } from './isReleaseGone';
import { NotLoadedError } from './NotLoadedError';

/** For code without which nothing can be shown. Once a new release has taken it away, only that release can go on. */
export const loadLater = async <Value>(load: () => Promise<Value>): Promise<Value> => {
  try {
    return await load();
  } catch (cause) {
    if (!(await isReleaseGone())) throw new NotLoadedError(String(cause), { cause });
    restartApp();
    return new Promise(() => undefined);
  }
};
