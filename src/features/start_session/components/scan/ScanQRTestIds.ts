export const ScanQRTestIds = {
  GoToAppSettings: 'scan-QR-container-go-to-app-settings-button',
  EnterCode: 'scan-QR-container-enter-code-button',
  EnterIdManuallyBtn: 'scan-QR-container-enter-id-manually-button',
  EnterCodeInput: 'scan-QR-container-enter-code-input',
} as const;
