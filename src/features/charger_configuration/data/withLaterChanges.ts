import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';

import { isRecord } from '@/app/cache/isRecord';

/** The answer, with every member that has changed from `before` to `now`. */
export const withLaterChanges = <Answer extends object | null>(
  answer: Answer,
  before: unknown,
  now: unknown,
): Answer => {
  if (now === before || !answer || !isRecord(now)) return answer;
  const old = isRecord(before) ? before : {};
  const latest: Record<string, unknown> = copyWithStructuralSharing(old, now);
  const changed = Object.keys({ ...old, ...latest }).filter((name) => latest[name] !== old[name]);
  return { ...answer, ...Object.fromEntries(changed.map((name) => [name, latest[name]])) };
};
