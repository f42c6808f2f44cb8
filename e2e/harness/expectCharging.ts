import { expect, type Page } from '@playwright/test';

/** Expects a running session. A brand's picture of the charge may have no text, so this looks at the power. */
export const expectCharging = (page: Page) => expect(page.getByTestId('charging-container-power')).toHaveText(/^[1-9]/);
