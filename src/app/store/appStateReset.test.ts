import type { EmbeddedApp } from '@/backend_client';
import { setActiveSessionEvseErrorCode } from '@/features/active_session/data/sessionSlice';
import { setEmbeddedApp, setEmbeddedAppParams } from '@/features/embedded_web_apps/data/embeddedWebAppSlice';
import { setPaymentSessionMethod, setRfIdPaymentMethod } from '@/features/payments/data/paymentSlice';
import { setPaymentMethodForSubscription } from '@/features/subscriptions/data/subscriptionsSlice';

import { appStateReset } from '../state/appStateReset';
import { createAppStore } from './createAppStore';

test('nothing that one user chose is left for the next', () => {
  const store = createAppStore();
  const { api: _, ...before } = store.getState();
  store.dispatch(setPaymentSessionMethod({ isBalance: true }));
  store.dispatch(setRfIdPaymentMethod({ paymentId: 7 }));
  store.dispatch(setPaymentMethodForSubscription({ paymentMethodId: 7, isExternalBilling: false }));
  store.dispatch(setEmbeddedApp({ id: 1, url: 'https://example.org' } as EmbeddedApp));
  store.dispatch(setEmbeddedAppParams({ email: 'anna@charge.demo' }));
  store.dispatch(setActiveSessionEvseErrorCode('GroundFailure'));
  expect(store.getState()).not.toMatchObject(before);

  store.dispatch(appStateReset());
  expect(store.getState()).toMatchObject(before);
});
