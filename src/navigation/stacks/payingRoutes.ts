import type { StackRoutes } from '../stack_builder/StackRoutes';
import { AddStripePaymentMethodStackComponent } from './AddStripePaymentMethodStackComponent';
import { HeaderForConfirmScaWebView } from './HeaderForConfirmScaWebView';

/** The two ways to add a payment method, for every stack in which that can begin. */
export const addingPaymentMethod = {
  AddStripePaymentMethodStack: {
    navigator: AddStripePaymentMethodStackComponent,
    header: false,
    presentation: 'modal',
  },
  AddCardPaymentMethod: { presentation: 'modal' },
} satisfies StackRoutes;

/** Where the user's bank asks them to confirm a payment. */
export const confirmingPayment = {
  ConfirmScaWebView: { header: HeaderForConfirmScaWebView },
} satisfies StackRoutes;
