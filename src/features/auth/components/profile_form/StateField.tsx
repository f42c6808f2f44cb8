import { useTranslation } from '@/app/localisation/useTranslation';
import { FormInput } from '@/shared/forms/FormInput';
import { FormSelect } from '@/shared/forms/FormSelect';

import type { DetailsFieldProps } from './DetailsFieldProps';
import { DetailsFormTestIds } from './DetailsFormTestIds';
import { textFields } from './textFields';

/** A list to choose from where the chosen country's states are known, else a text field. */
export const StateField = ({ details, countries, next, formControlRef, ...field }: DetailsFieldProps) => {
  const { t } = useTranslation();
  const states = countries?.find(({ key }) => key === details.country)?.states;
  if (!states?.length) {
    return (
      <FormInput
        {...field}
        {...textFields.state}
        form={details.form}
        name="state"
        next={next}
        formControlRef={formControlRef}
      />
    );
  }
  return (
    <FormSelect
      {...field}
      form={details.form}
      name="state"
      placeholder={t('profile:label.select_option')}
      searchable
      searchPlaceholder={t('profile:label.search_placeholder')}
      items={states.map(({ key, label }) => ({ value: key, label }))}
      formControlRef={formControlRef}
      testID={DetailsFormTestIds.SelectField}
    />
  );
};
