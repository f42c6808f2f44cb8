import { expect, type Page } from '@playwright/test';

/** A brand's picture of the charge may say nothing in words. */
export const expectCharging = (page: Page) => expect(page.getByTestId('charging-container-power')).toHaveText(/^[1-9]/);
