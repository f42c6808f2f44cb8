import type { ComponentType, ReactNode } from 'react';

/** One prop of a component, as the page's table shows it. */
export interface PropRow {
  name: string;
  options?: string;
  default?: string;
  description: string;
}

/** How live examples are laid out: below each other ("start" at their natural width) or side by side. */
export type ShowcaseLayout = 'stack' | 'tight stack' | 'start' | 'row' | 'tight row';

/** What a page is made of, from top to bottom. */
export type DocBlock =
  | { heading: string }
  /** `gap: 's'` where the thing that the text explains follows at once. */
  | { text: ReactNode; gap?: 's' | 'l' }
  /** Live examples. They are a component, so that they can have a state. */
  | { showcase: ComponentType; layout?: ShowcaseLayout }
  /** The source of the examples above it. */
  | { snippet: string; gap?: 's' }
  | { api: readonly PropRow[]; gap?: 'm' | 'l' };

export interface DocPageRecord {
  title: string;
  blocks: readonly DocBlock[];
}
