import type { getStateFromPath } from '@react-navigation/core';

import type { ScreenName } from '@/app/routes/ScreenName';

/** Which links a tree of screens knows, and where they lead. */
export interface LinkTable {
  /** The first that fits turns the link into a path of `config`: what it caught comes in, encoded where it must be. */
  deepLinkToInternal: readonly { regex: RegExp; toPath: (caught: string) => string }[];
  /** These hand over the whole link in place of what they caught. */
  fullUrlMatchers: readonly RegExp[];
  /** What a screen takes from a link besides the parameters in its path; all else is dropped. */
  queryParameters?: Partial<Record<ScreenName, readonly string[]>>;
  config: NonNullable<Parameters<typeof getStateFromPath>[1]>;
}
