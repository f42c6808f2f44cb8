export const RfIdSetupInstructionsTestIds = {
  chargerIdInput: 'rfid-setup-instructions-charger-id-input',
  submitButton: 'rfid-setup-instructions-submit-button',
  scanQrButton: 'rfid-setup-instructions-scan-qr-button',
  errorAlert: 'rfid-setup-instructions-error-alert',
} as const;
