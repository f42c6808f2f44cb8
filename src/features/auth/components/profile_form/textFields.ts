import type { TextInputProps } from 'react-native';

import { operatingSystem } from '@/platform/device/operatingSystem';
import { emailField } from '@/shared/forms/emailField';

import { DetailsFormTestIds } from './DetailsFormTestIds';

type TextField = Pick<
  TextInputProps,
  'autoCapitalize' | 'autoComplete' | 'autoCorrect' | 'keyboardType' | 'testID' | 'textContentType'
> & { forceTextDirection?: 'ltr' };

/** Browsers have names of their own for the parts of an address, which the types of React Native lack. */
const addressPart = (onPhones: TextField['autoComplete'], inBrowsers: string) =>
  operatingSystem === 'web' ? (inBrowsers as TextField['autoComplete']) : onPhones;

/** How the keyboard and the system's autofill can help with a field. Fields not named here are plain texts. */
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
  email: { ...emailField, testID: DetailsFormTestIds.InputField },
  address: {
    autoCapitalize: 'words',
    autoComplete: 'street-address',
    textContentType: 'fullStreetAddress',
    testID: DetailsFormTestIds.AddressInput,
  },
  city: {
    autoCapitalize: 'words',
    autoComplete: addressPart('postal-address-locality', 'address-level2'),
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
    autoComplete: addressPart('postal-address-region', 'address-level1'),
    textContentType: 'addressState',
    testID: DetailsFormTestIds.StateInput,
  },
  personalId: { autoCapitalize: 'characters', autoCorrect: false, testID: DetailsFormTestIds.InputField },
  vehicleNo: { autoCapitalize: 'characters', autoCorrect: false, testID: DetailsFormTestIds.InputField },
  iban: { autoCapitalize: 'characters', autoCorrect: false, forceTextDirection: 'ltr' },
};
