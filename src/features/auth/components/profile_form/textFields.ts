import type { TextInputProps } from 'react-native';

import { DetailsFormTestIds } from './DetailsFormTestIds';

type TextField = Pick<
  TextInputProps,
  'autoCapitalize' | 'autoComplete' | 'autoCorrect' | 'keyboardType' | 'testID' | 'textContentType'
> & { forceTextDirection?: 'ltr' };

/** What the keyboard and the system's own memory can do for a field. Others are plain texts. */
export const textFields: Readonly<Record<string, TextField>> = {
  firstName: {
    autoCapitalize: 'words',
    autoComplete: 'given-name',
    textContentType: 'givenName',
    testID: DetailsFormTestIds.FirstNameInput,
  },
  middleName: {
    autoCapitalize: 'words',
    autoComplete: 'additional-name',
    textContentType: 'middleName',
    testID: DetailsFormTestIds.InputField,
  },
  lastName: {
    autoCapitalize: 'words',
    autoComplete: 'family-name',
    textContentType: 'familyName',
    testID: DetailsFormTestIds.LastNameInput,
  },
  email: {
    keyboardType: 'email-address',
    autoComplete: 'email',
    autoCorrect: false,
    textContentType: 'emailAddress',
    forceTextDirection: 'ltr',
    testID: DetailsFormTestIds.InputField,
  },
  address: {
    autoCapitalize: 'words',
    autoComplete: 'street-address',
    textContentType: 'fullStreetAddress',
    testID: DetailsFormTestIds.AddressInput,
  },
  city: {
    autoCapitalize: 'words',
    autoComplete: 'postal-address-locality',
    textContentType: 'addressCity',
    testID: DetailsFormTestIds.CityInput,
  },
  postalCode: {
    autoCapitalize: 'characters',
    autoComplete: 'postal-code',
    autoCorrect: false,
    textContentType: 'postalCode',
    testID: DetailsFormTestIds.PostalCodeInput,
  },
  state: {
    autoCapitalize: 'words',
    autoComplete: 'postal-address-region',
    textContentType: 'addressState',
    testID: DetailsFormTestIds.StateInput,
  },
  personalId: { autoCapitalize: 'characters', autoCorrect: false, testID: DetailsFormTestIds.InputField },
  vehicleNo: { autoCapitalize: 'characters', autoCorrect: false, testID: DetailsFormTestIds.InputField },
  iban: { autoCapitalize: 'characters', autoCorrect: false, forceTextDirection: 'ltr' },
};
