import type { Term } from '@/backend_client';
import type { User } from '../world/User';

/** All terms. Those that this user has answered need no consent any more. */
export const stillToAnswer = (terms: readonly Term[], user: User | null | undefined): Term[] =>
  terms.map((term) => ({
    ...term,
    consent_required: term.consent_required && user?.answeredTerms[term.version_id] === undefined,
  }));
