import { mayHaveActed } from './mayHaveActed';

/**
 * The answer to a change. Where none comes, `findOut` reads what the backend holds: it gives what the answer would
 * have been, or nothing when the change was not made. `isWorthALook` tells after which failures.
 */
export const orFindOut = async <Answer>(
  change: Promise<Answer>,
  findOut: () => Promise<NoInfer<Answer> | undefined>,
  isWorthALook: (error: unknown) => boolean = mayHaveActed,
): Promise<Answer> => {
  try {
    return await change;
  } catch (error) {
    const found = isWorthALook(error) ? await findOut().catch(() => undefined) : undefined;
    if (found === undefined) throw error;
    return found;
  }
};
