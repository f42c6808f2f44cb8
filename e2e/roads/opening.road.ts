import { expect, road } from '../harness/road';

road('the app opens', async ({ page }) => {
  await page.goto('/');
  await expect(page).toHaveTitle('Charge Demo');
  await expect(page.locator('#root')).toContainText(/\w/);
});
