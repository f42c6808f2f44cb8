import { useState } from 'react';

import { changedMembers } from '@/app/cache/changedMembers';

/** The user's edits of stored values. They start over when the stored values change, and only then. */
export const useDraft = <Values extends Record<keyof Values, string | boolean>>(stored: Values) => {
  const base = JSON.stringify(stored);
  const [draft, setDraft] = useState({ base, values: stored });
  if (draft.base !== base) setDraft({ base, values: stored });
  const { values } = draft;
  return {
    values,
    change: (changes: Partial<Values>) => setDraft({ base, values: { ...values, ...changes } }),
    startOver: () => setDraft({ base, values: stored }),
    isChanged: JSON.stringify(values) !== base,
    /** What differs from the stored values. */
    changed: changedMembers(values, stored),
  };
};
