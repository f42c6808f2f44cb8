import { mayHaveActed } from './mayHaveActed';

/**
 * The answer to a change. Where none comes, `findOut` reads what the backend holds: it gives what the answer would
 * have been, or nothing when the change was not made.
 */
export const orFindOut = async <Answer>(
  change: Promise<Answer>,
  findOut: () => Promise<NoInfer<Answer> | undefined>,
): Promise<Answer> => {
  try {
    return await change;
  } catch (error) {
    const found = mayHaveActed(error) ? await findOut().catch(() => undefined) : undefined;
    if (found === undefined) throw error;
    return found;
  }
};
