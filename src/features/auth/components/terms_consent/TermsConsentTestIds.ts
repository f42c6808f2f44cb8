export const TermsConsentTestIds = Object.freeze({
  TermItem: 'terms-and-conditions-container-title',
  TermLink: 'terms-and-conditions-container-link',
  TermHeaderSlot: 'tearms-and-conditions-container-header',
  ContinueBtn: 'terms-and-conditions-container-continue-button',
  CheckBox: 'terms-and-conditions-container-accept',
} as const);
