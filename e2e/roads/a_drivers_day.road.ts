import { DEMO_PASSWORD } from '../../local_backend/seeds/drivers';
import { expectCharging } from '../harness/expectCharging';
import { button, pressOnPage } from '../harness/locators';
import { expect, road } from '../harness/road';

road.use({ speed: 10 });

road('a new driver signs up, charges, pays, finds it in the history and leaves', async ({ page, backend }) => {
  await page.goto('/');

  await road.step('sign up', async () => {
    await page.getByText('Germany').click();
    await page.getByLabel('E-mail').fill('emil@charge.demo');
    await button(page, 'Continue with email').click();
    await page.getByLabel('Password').fill(DEMO_PASSWORD);
    await button(page, 'Sign up').click();
    await page.getByRole('checkbox', { name: 'I accept the Terms of Use.' }).click();
    await button(page, 'Continue').click();
    await page.getByLabel('First Name*').fill('Emil');
    await page.getByLabel('Last Name*').fill('Berger');
    await button(page, 'Save Changes').click();
  });

  await road.step('add a card', async () => {
    await page.getByRole('heading', { name: 'Payment Methods' }).waitFor();
    await button(page, /^Add/).click();
    await pressOnPage(page, 'Visa 4242');
    await expect(page.getByRole('radio', { name: 'Visa 4242' })).toBeChecked();
    await button(page, 'Close').click();
  });

  await road.step('confirm the e-mail address', async () => {
    await button(page, /Profile verification is pending/).click();
    const [message] = await backend.messages();
    await page
      .getByRole('textbox')
      .filter({ visible: true })
      .last()
      .fill(message?.code ?? '');
    await page.getByText('Close', { exact: true }).click();
  });

  await road.step('find a charger', async () => {
    await page.getByTestId('marker-pin-1001').click();
    await button(page, /CCS/).first().click();
    await page
      .getByTestId('zones')
      .getByRole('button', { name: /400101/ })
      .click();
  });

  await road.step('start, watch and stop', async () => {
    await button(page, 'Start Charging').click();
    await expectCharging(page);
    await expect(page.getByTestId('charging-container-energy')).toHaveText(/^[1-9]/);
    await button(page, 'Stop Charging').click();
  });

  const cost = await road.step('pay', async () => {
    const paid = async () =>
      (await backend.books()).filter(({ purpose, outcome }) => purpose === 'session' && outcome === 'paid');
    await expect.poll(paid).toHaveLength(1);
    const [charge] = await paid();
    const amount = `${charge?.amount.toFixed(2).replace('.', ',')} €`;
    await expect(page.getByTestId('session-summary-container-cost')).toContainText(amount);
    await button(page, /back/i).click();
    return amount;
  });

  await road.step('find it in the history', async () => {
    await button(page, 'More options').click();
    await button(page, /History/).click();
    await button(page, /^View/).click();
    await expect(page.getByTestId('session-summary-container-cost')).toContainText(cost);
    await button(page, /back/i).click();
    await button(page, /back/i).click();
  });

  await road.step('sign out', async () => {
    await page.getByText('Emil Berger').click();
    await button(page, /Log ?out/i).click();
    await expect(page.getByText('What is your email?')).toBeVisible();
  });
});
