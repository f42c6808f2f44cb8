import { expect, road } from '../harness/road';

road(
  'the app speaks the chosen language, from right to left too, and in the operator’s own wording',
  async ({ backend, page }) => {
    await backend.changeOperator('DE', { global: { translations: { customLocaleCode: 'kyv' } } });
    const choose = async (from: string, to: string) => {
      await page.getByText(from, { exact: true }).click();
      await page.getByText(to, { exact: true }).click();
    };
    /** With another reading direction the app starts anew. */
    const turnTo = (from: string, to: string) => Promise.all([page.waitForEvent('load'), choose(from, to)]);
    const html = page.locator('html');

    await page.goto('/');
    await choose('English', 'Français');
    await expect(page.getByText('Où chargez-vous le plus souvent ?')).toBeVisible();

    await turnTo('Français', 'עִבְרִית');
    await expect(page.getByText('היכן אתם טוענים את הרכב לרוב?')).toBeVisible();
    await expect(html).toHaveAttribute('dir', 'rtl');

    await turnTo('עִבְרִית', 'Deutsch');
    // "Wo berechnen Sie am häufigsten?" without a wording of the operator's own.
    await expect(page.getByText('Land auswählen')).toBeVisible();
    await expect(html).toHaveAttribute('dir', 'ltr');
  },
);
