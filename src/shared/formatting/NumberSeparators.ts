import type { SeparatorName } from '@/backend_client';

/** By the names that the operator's localisation settings use; a name without entry sets no separator. */
export const NumberSeparators: Partial<Record<SeparatorName, string>> = {
  comma: ',',
  dot: '.',
  space: ' ',
  apostrophe: "'",
} satisfies Record<SeparatorName, string>;
