import type { PaymentProcessorSettings, ScaMeta } from '@/backend_client';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { processorFor } from './processorFor';

const [SHEET, PAGE]: ScaMeta[] = [{ stripeClientSecret: 'pi_1' }, { redirectUrl: 'https://bank.example/1' }];

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

test.each<[string, ScaMeta | undefined, PaymentProcessorSettings['type'], PaymentProcessorSettings['type'], number]>([
  ['in the sheet of the known one', SHEET, 'Stripe', 'Stripe', 0],
  ['on a page of the known one', PAGE, 'Worldline', 'Worldline', 0],
  ['in the sheet of a new one', SHEET, 'Worldline', 'Stripe', 1],
  ['on a page of a new one', PAGE, 'Stripe', 'Worldline', 1],
])('a payment is confirmed %s', async (_, scaMeta, known, type, reads) => {
  await app.control.changeOperator('DE', { payments: { paymentProcessor: { type } } });
  await app.control.forgetRequests();
  expect(await app.store.dispatch(processorFor({ scaMeta }, known))).toBe(type);
  expect(await app.control.requests('GET', '/app/settings/payments')).toHaveLength(reads);
});

test('a payment that was begun in another country is confirmed as there', async () => {
  await app.control.changeOperator('DE', { payments: { paymentProcessor: { type: 'Worldline' } } });
  const payment = { scaMeta: SHEET, operatorCountry: 'GB' };
  expect(await app.store.dispatch(processorFor(payment, 'Worldline'))).toBe('Stripe');
});
