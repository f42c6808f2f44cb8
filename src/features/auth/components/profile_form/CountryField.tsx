import { useTranslation } from '@/app/localisation/useTranslation';
import { FormSelect } from '@/shared/forms/FormSelect';

import type { DetailsFieldProps } from './DetailsFieldProps';
import { DetailsFormTestIds } from './DetailsFormTestIds';

export const CountryField = ({ details, label, disabled, countries, formControlRef }: DetailsFieldProps) => {
  const { t } = useTranslation();
  if (!countries) return null;
  return (
    <FormSelect
      form={details.form}
      name="country"
      label={label}
      placeholder={t('profile:label.select_option')}
      searchable
      searchPlaceholder={t('profile:label.search_placeholder')}
      items={countries.map(({ key, label: name }) => ({ value: key, label: name }))}
      onChoose={details.chooseCountry}
      disabled={disabled}
      formControlRef={formControlRef}
      testID={DetailsFormTestIds.CountrySelect}
    />
  );
};
