import type { Term } from '@/backend_client';
import type { User } from '../world/User';

/** Only this user's own answers settle a term. */
export const stillToAnswer = (terms: readonly Term[], user: User | null | undefined): Term[] =>
  terms.map((term) => ({
    ...term,
    consent_required: term.consent_required && user?.answeredTerms[term.version_id] === undefined,
  }));
