import { useMemo } from 'react';
import { useController } from 'react-hook-form';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Input, Select, useTheme } from '@/design_system';
import { CountryFlag } from '@/shared/country_flag/CountryFlag';

import { phoneCountries } from '../../data/profile_form/phoneCountries';
import { editPhoneInput, removeCountryCode } from '../../data/profile_form/phoneNumbers';
import type { DetailsFieldProps } from './DetailsFieldProps';
import { DetailsFormTestIds } from './DetailsFormTestIds';
import { asText } from './useDetailsForm';

/** The dialling code, and the number as it is written in that country. */
export const PhoneField = ({ details, label, disabled, next, formControlRef }: DetailsFieldProps) => {
  const { t, language } = useTranslation();
  const { theme } = useTheme();
  const { form, phoneCountry, choosePhoneCountry, touchPhone } = details;
  const { field, fieldState } = useController({ control: form.control, name: 'phone' });
  const shown = removeCountryCode(asText(field.value));
  const codes = useMemo(
    () =>
      phoneCountries(language).map(({ country, phoneCode, name }) => ({
        value: country,
        label: phoneCode,
        icon: () => <CountryFlag countryFlag={country} />,
        additionalSearchText: name,
      })),
    [language],
  );

  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacingS }}>
      <Select
        label={t('profile:label.phone_code')}
        placeholder={t('profile:label.phone_code')}
        searchable
        searchPlaceholder={t('profile:label.phone_code_search')}
        items={codes}
        value={phoneCountry}
        setValue={choosePhoneCountry}
        // Wide enough for flag, code and arrow.
        style={{ flexGrow: 2, flexBasis: 132 }}
        testID={DetailsFormTestIds.PhoneCodeInput}
      />
      <Input
        label={label}
        keyboardType="numeric"
        autoComplete="tel-national"
        textContentType="telephoneNumber"
        forceTextDirection="ltr"
        inputHeight={theme.componentSizeL}
        returnKeyType={next ? 'next' : 'done'}
        submitBehavior={next ? 'submit' : 'blurAndSubmit'}
        onSubmitEditing={next ? () => form.setFocus(next) : undefined}
        value={shown}
        onChangeText={(typed) => {
          const { number, country } = editPhoneInput(shown, typed, phoneCountry);
          if (country !== phoneCountry) choosePhoneCountry(country);
          touchPhone();
          field.onChange(number);
        }}
        onBlur={field.onBlur}
        disabled={disabled}
        error={fieldState.invalid}
        errorMessage={fieldState.error?.message}
        formControlRef={(element) => {
          field.ref(element);
          if (formControlRef) formControlRef.current = element;
        }}
        style={{ flexGrow: 3, flexBasis: 140 }}
        testID={DetailsFormTestIds.PhoneNumberInput}
      />
    </View>
  );
};
