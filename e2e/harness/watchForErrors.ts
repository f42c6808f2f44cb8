import type { Page } from '@playwright/test';

const SHOWN_LINES = 20;

/** By a 404 the backend says that there is no update, or no receipt yet. */
export const USUAL = /status of 404 .*\/(firmware-updates\/check|receipts-url)\)$/;

/** Notes what a page writes to its console, and which errors nobody expected. */
export const watchForErrors = (page: Page, expected: RegExp | undefined) => {
  const lines: string[] = [];
  const surprises: string[] = [];

  const note = (kind: string, text: string) => {
    lines.push(`${kind}: ${text}`);
    if (kind === 'error' && !USUAL.test(text) && !expected?.test(text)) surprises.push(text);
  };
  page.on('console', (message) => note(message.type(), `${message.text()} (${message.location().url})`));
  page.on('pageerror', (error) => note('error', error.stack || error.message));

  const lastLines = () => ['The last lines of the console:', ...lines.slice(-SHOWN_LINES)].join('\n  ');
  return {
    lastLines,
    check: () => {
      if (surprises.length > 0) throw new Error(`Errors in the console:\n${surprises.join('\n')}\n\n${lastLines()}`);
    },
  };
};
