import { brand } from '../harness/brand';
import { expect, road } from '../harness/road';

road('the app opens', async ({ page }) => {
  await page.goto('/');
  await expect(page).toHaveTitle(brand.name);
  await expect(page.locator('#root')).toContainText(/\w/);
});
