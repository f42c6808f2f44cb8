export const DetailsContainerTestID = Object.freeze({ DetailsView: 'DetailsView' } as const);

export const DetailsFormTestIds = Object.freeze({
  DetailsView: 'details-form-details-view',
  InputField: 'details-form-input-field',
  SelectField: 'details-form-select-field',
  Alert: 'details-form-alert',
  EditButton: 'details-form-edit-button',
  FirstNameInput: 'details-form-first-name-input',
  LastNameInput: 'details-form-last-name-input',
  AddressInput: 'details-form-address-input',
  CityInput: 'details-form-city-input',
  PostalCodeInput: 'details-form-postal-code-input',
  CountrySelect: 'details-form-country-select',
  StateInput: 'details-form-state-input',
  PhoneCodeInput: 'details-form-phone-code-input',
  PhoneNumberInput: 'details-form-phone-number-input',
  SaveButton: 'details-form-save-button',
  ScrollContainer: 'details-form-scroll-container',
} as const);
