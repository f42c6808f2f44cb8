/** What a transfer pays for. */
export const BankTransferPaymentTarget = Object.freeze({ Session: 'session', TopUpPackage: 'topup_package' } as const);
