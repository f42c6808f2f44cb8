import AxeBuilder from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

const WCAG_22_AA = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

/** Notes all that axe-core finds on the screen as it is now; the road then fails at its end. */
export const expectAccessible = async (page: Page, where = 'the screen'): Promise<void> => {
  // To load axe-core again would take longer than the check itself.
  const axeSource = (await page.evaluate(() => 'axe' in window)) ? ';' : undefined;
  const { violations } = await new AxeBuilder({ page, axeSource })
    .options({
      // Frames show the operator's pages. Only the frame itself is checked.
      iframes: false,
      resultTypes: ['violations'],
      rules: {
        // The brand's palette decides on contrasts.
        'color-contrast': { enabled: false },
        // A dialog without a name is announced as nothing but a dialog.
        'aria-dialog-name': { enabled: true },
      },
    })
    .setLegacyMode()
    .withTags(WCAG_22_AA)
    .analyze();
  const found = violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html }) => `${id}: ${html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200)}`),
  );
  expect.soft(found, `What keeps people out of ${where}`).toEqual([]);
};
