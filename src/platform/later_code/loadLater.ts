import { restartApp } from '../restart/restartApp';
import { isReleaseGone } from './isReleaseGone';
import { NotLoadedError } from './NotLoadedError';

/** For code without which nothing can be shown. If a new release has replaced it, the app restarts with that one. */
export const loadLater = async <Value>(load: () => Promise<Value>): Promise<Value> => {
  try {
    return await load();
  } catch (cause) {
    if (!(await isReleaseGone())) throw new NotLoadedError(String(cause), { cause });
    restartApp();
    return new Promise(() => undefined);
  }
};
