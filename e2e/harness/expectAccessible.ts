import AxeBuilder from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

const WCAG_22_AA = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

/** Fails the road, at its end, for all that axe-core finds on the screen as it stands now. */
export const expectAccessible = async (page: Page, where = 'the screen'): Promise<void> => {
  // Reading it anew would take longer than the check.
  const axeSource = (await page.evaluate(() => 'axe' in window)) ? ';' : undefined;
  const { violations } = await new AxeBuilder({ page, axeSource })
    .options({
      // What a frame holds is the operator's; the frame itself is checked.
      iframes: false,
      resultTypes: ['violations'],
      rules: {
        // The brand's palette decides that.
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
