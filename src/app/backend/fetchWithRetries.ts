import { asError } from '@/platform/crash_reports/asError';

export interface Tries {
  tries: number;
  /** Milliseconds before the second try; doubled before each further one. */
  baseWait: number;
  headers: Record<string, string>;
}

/** Android waits for ever for an answer that doesn't come. */
const PATIENCE = 15_000;

/** A GET that is sent again until it is answered well; fails with the last try's error. */
export const fetchWithRetries = async (
  address: string,
  { tries, baseWait, headers }: Tries,
  wait = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds)),
): Promise<Response> => {
  let failure = new Error('Max retries reached');
  for (let attempt = 0; attempt < tries; attempt += 1) {
    if (attempt > 0) await wait(baseWait * 2 ** (attempt - 1));
    const answer = await fetch(address, { headers, signal: AbortSignal.timeout(PATIENCE) }).catch(asError);
    if (answer instanceof Error) {
      failure = answer;
      continue;
    }
    if (answer.ok) return answer;
    failure = new Error(`HTTP ${answer.status}: ${answer.statusText}`);
    // What the server refuses now it would refuse in a second too.
    if (answer.status < 500) break;
  }
  throw failure;
};
