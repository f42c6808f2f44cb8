import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';

import type { SDK } from '@/backend_client';

import type { RequestContext } from './fromBackend';
import { isRecord } from './isRecord';

type Read<Argument, Answer> = (sdk: SDK, argument: Argument, context: RequestContext) => Promise<Answer>;

/** The answer, with every member that has changed from `before` to `now`. */
export const withNews = <Answer extends object | null>(answer: Answer, before: unknown, now: unknown): Answer => {
  if (now === before || !answer || !isRecord(now)) return answer;
  const old = isRecord(before) ? before : {};
  const latest: Record<string, unknown> = copyWithStructuralSharing(old, now);
  const changed = Object.keys({ ...old, ...latest }).filter((name) => latest[name] !== old[name]);
  return { ...answer, ...Object.fromEntries(changed.map((name) => [name, latest[name]])) };
};

/**
 * For a record that events change: an answer is as old as its request, so what the backend has announced since then
 * holds. One that screens change before the backend agrees, which they may have to take back, is to be read again then.
 * `queryFn: fromBackend(keepNews((sdk) => …))`
 */
export const keepNews =
  <Argument, Answer extends object | null>(read: Read<Argument, Answer>): Read<Argument, Answer> =>
  async (sdk, argument, context) => {
    const known = () => context.getState().api.queries[context.queryCacheKey ?? '']?.data;
    const before = known();
    const answer = await read(sdk, argument, context);
    return withNews(answer, before, known());
  };
