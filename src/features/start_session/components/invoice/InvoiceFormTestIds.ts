export const InvoiceFormTestIds = {
  InvoiceFormView: 'invoice-form-view',
  Alert: 'invoice-form-alert',
  SaveButton: 'invoice-form-save-button',
} as const;
