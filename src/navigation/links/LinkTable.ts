import type { getStateFromPath } from '@react-navigation/core';

/** Which links a tree of screens knows, and where they lead. */
export interface LinkTable {
  /** The first that fits turns the link into a path of `config`: what it caught comes in, encoded where it must be. */
  deepLinkToInternal: readonly { regex: RegExp; toPath: (caught: string) => string }[];
  /** These hand over the whole link in place of what they caught. */
  fullUrlMatchers: readonly RegExp[];
  config: NonNullable<Parameters<typeof getStateFromPath>[1]>;
}
