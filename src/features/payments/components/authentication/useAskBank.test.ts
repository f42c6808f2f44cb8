import { act } from 'react-test-renderer';

import type { ScaMeta } from '@/backend_client';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import { ConfirmScaWebViewState, setConfirmScaWebViewState } from '../../data/paymentSlice';
import { useAskBank } from './useAskBank';

const mockOpen = jest.fn();
jest.mock('@/app/routes/useAppNavigation', () => {
  const navigation = { addListener: () => () => {}, isFocused: () => true, navigate: () => mockOpen() };
  return { useAppNavigation: () => navigation };
});

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
  await app.control.changeOperator('DE', { payments: { paymentProcessor: { type: 'Stripe' } } });
  await app.store.dispatch(SettingsEndpoints.endpoints.getPaymentSettings.initiate('DE'));
});
beforeEach(() => mockOpen.mockClear());
afterAll(() => app.close());

const PAGE = { redirectUrl: 'https://bank.example', successUrl: 'https://bank.example/yes' };

test.each<[string, ScaMeta, { pages: number; sheets: number }, boolean]>([
  ['a sheet', { stripeClientSecret: 'pi_1_secret' }, { pages: 0, sheets: 1 }, true],
  ['a page, though the operator’s processor has a sheet', PAGE, { pages: 1, sheets: 0 }, true],
  ['nowhere: then nobody has said yes', { waitForSuccessUrl: true }, { pages: 0, sheets: 0 }, false],
])('the bank asks in %s', async (_, scaMeta, asked, isConfirmed) => {
  const sheet = jest.spyOn(paymentSheet, 'authenticate').mockResolvedValue({});
  const hook = await runHook(app, () => useAskBank());
  mockOpen.mockImplementation(() =>
    setTimeout(() => app.store.dispatch(setConfirmScaWebViewState(ConfirmScaWebViewState.PAYMENT_SUCCESS))),
  );
  await act(async () => expect(await hook.current.askBank({ scaMeta })).toBe(isConfirmed));
  expect({ pages: mockOpen.mock.calls.length, sheets: sheet.mock.calls.length }).toEqual(asked);
  sheet.mockRestore();
  hook.unmount();
});
