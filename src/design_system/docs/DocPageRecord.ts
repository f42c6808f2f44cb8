import type { ComponentType, ReactNode } from 'react';

import type { Theme } from '../types/Theme';

/** One prop of a component, as the page's table shows it. */
export interface PropRow {
  name: string;
  options?: string;
  default?: string;
  description: string;
}

/** How live examples are laid out: below each other ("start" at their natural width) or side by side. */
export type ShowcaseLayout = 'stack' | 'tight stack' | 'dense stack' | 'start' | 'wide row' | 'row' | 'tight row';

/** What a page is made of, from top to bottom. */
export type DocBlock =
  | { heading: string }
  /** `gap: 's'` where the thing that the text explains follows at once. */
  | { text: ReactNode; gap?: 's' | 'l' }
  /** Live examples, and below them their source. */
  | { example: (theme: Theme) => ReactNode; layout?: ShowcaseLayout; gap?: 's' }
  /** Live examples whose source is told otherwise. They are a component, so that they can have a state. */
  | { showcase: ComponentType; layout?: ShowcaseLayout }
  /** Source code. What it takes from the design system is imported by itself. */
  | { snippet: string; gap?: 's' }
  | { api: readonly PropRow[]; gap?: 'm' | 'l' };

export interface DocPageRecord {
  title: string;
  blocks: readonly DocBlock[];
}
