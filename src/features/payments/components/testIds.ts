export const PaymentMethodsContainerTestID = Object.freeze({
  NO_METHODS_ALERT: 'no-methods-alert',
  METHODS_LIST: 'methods-list',
  ADD_METHOD_BUTTON: 'add-method-button',
  DELETE_CONFIRMATION_MODAL: 'delete-confirmation',
  DELETE_CONFIRMATION_CONFIRM_BUTTON: 'delete-confirmation-confirm-button',
  DELETE_CONFIRMATION_CANCEL_BUTTON: 'delete-confirmation-cancel-button',
  SELECT_DEFAULT_MODAL: 'select-default-modal',
  UPDATED_METHOD_TOAST: 'updated-method-toast',
  DEFAULT_METHOD_SETTING_ERROR_TOAST: 'default-method-setting-error-toast',
} as const);

export const PaymentMethodCardTestIds = Object.freeze({ Container: '-payment-method-card' } as const);

export const SelectDefaultPaymentMethodModalTestIds = Object.freeze({
  MODAL: 'select-default-modal',
  TITLE: 'select-default-modal-title',
  CONFIRM_BUTTON: 'select-default-modal-confirm-button',
  CANCEL_BUTTON: 'select-default-modal-cancel-button',
  RADIO_BUTTON_PREFIX: 'select-default-modal-radio-',
} as const);

export const AddCardPaymentMethodContainerTestID = Object.freeze({
  AddCardPaymentMethodContainer: 'AddCardPaymentMethodContainer',
  StripePaymentMethodID: 'StripePaymentMethodID',
  AlertError: 'AlertError',
} as const);

export const MyBalanceTestIds = Object.freeze({
  Container: 'my-balance-container',
  CurrentBalanceSection: 'current-balance-section',
  AutoTopUpSection: 'auto-top-up-section',
  AddTopUpButton: 'add-top-up-button',
} as const);

export const BalanceHistoryTestID = Object.freeze({ HistoryItemGroup: 'HistoryItemGroup' } as const);

export const TopUpBalanceTestIds = Object.freeze({
  Container: 'top-up-balance-container',
  TopUpPackages: 'top-up-packages',
  AddCardButton: 'add-card-button',
  AddInvoiceDetails: 'add-invoice-details',
  Alert: 'top-up-alert',
  ErrorToast: 'top-up-error-toast',
} as const);

export const TopUpConfirmationModalTestIds = Object.freeze({
  Modal: 'top-up-confirmation-modal',
  ConfirmButton: 'top-up-confirmation-buy-button',
  CancelButton: 'top-up-confirmation-cancel-button',
  ChangePaymentMethodButton: 'top-up-confirmation-change-payment-method-button',
  AddPaymentMethod: 'top-up-confirmation-add-payment-method-button',
} as const);

export const AutoTopUpBalanceTestIds = Object.freeze({
  Container: 'auto-top-up-balance-container',
  Alert: 'auto-top-up-alert',
  Toggle: 'auto-top-up-toggle',
  Packages: 'auto-top-up-packages',
  AddCardButton: 'auto-top-up-add-card-button',
  AddInvoiceDetails: 'auto-top-up-add-invoice-details',
} as const);

export const AutoTopUpConfirmationModalTestIds = Object.freeze({
  Modal: 'auto-top-up-confirmation-modal',
  BuyButton: 'auto-top-up-confirmation-buy-button',
  CancelButton: 'auto-top-up-confirmation-cancel-button',
} as const);
