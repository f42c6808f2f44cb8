const REACHED_BY_TAB = 'a[href], button, input, select, textarea, [tabindex="0"]';

/** What the Tab key reaches in a part of the page, in its order. */
export const stopsIn = (part: ParentNode): HTMLElement[] =>
  [...part.querySelectorAll<HTMLElement>(REACHED_BY_TAB)].filter((stop) => stop.tabIndex >= 0);
