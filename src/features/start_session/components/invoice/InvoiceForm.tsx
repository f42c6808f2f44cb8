import { type RefObject, useMemo, useState } from 'react';
import { useWatch } from 'react-hook-form';
import type { ScrollView, ViewProps } from 'react-native';
import { lazy, object } from 'yup';

import { getResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import type { FilledForm } from '@/app/cache/intoLatest';
import { useTranslation } from '@/app/localisation/useTranslation';
import type { InvoiceDetails } from '@/backend_client';
import { getFieldsValidation } from '@/features/auth/data/profile_form/getFieldsValidation';
import { OperatorStorage } from '@/features/operator_country/data/state/OperatorStorage';
import { FormAlert } from '@/shared/forms/FormAlert';
import { FormBody } from '@/shared/forms/FormBody';
import { genFormControlsRefs, scrollToInvalidFormControl } from '@/shared/forms/formControls';
import { FormInput } from '@/shared/forms/FormInput';
import { FormSelect } from '@/shared/forms/FormSelect';
import { SubmitButton } from '@/shared/forms/SubmitButton';
import { useAppForm } from '@/shared/forms/useAppForm';
import { useRefusal } from '@/shared/forms/useRefusal';

import { calculateInvoiceFields, FieldTypes, type InvoiceFieldState } from '../../data/invoice/calculateInvoiceFields';
import { COUNTRY_FIELDS, startingValues } from '../../data/invoice/startingValues';
import { InvoiceFormTestIds } from './InvoiceFormTestIds';

const REGION_FIELDS = ['individual_region', 'company_region'];

type Values = Record<string, string | undefined>;

interface Props extends ViewProps {
  invoiceData: InvoiceDetails;
  onSubmit: (filled: FilledForm<Record<string, string>>) => Promise<void>;
  isLoading: boolean;
  /** Set where saving is the only way on, and so must be possible without a change. */
  isStep?: boolean;
  /** The error of the last try to save. */
  error: unknown;
  scrollViewRef: RefObject<ScrollView | null>;
}

const asTexts = (values: Values): Record<string, string> =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, value ?? '']));

/** The fields to show. They depend on what is typed, and so does which of them are required. */
const shownFields = (invoice: InvoiceDetails, values: Values) =>
  Object.entries(calculateInvoiceFields({ ...invoice, details: { ...invoice.details, ...asTexts(values) } })).filter(
    ([, { isVisible }]) => isVisible,
  );

const schemaOf = (invoice: InvoiceDetails) =>
  lazy((values: Values) => {
    const types = shownFields(invoice, values).map(([name, { isRequired }]) => [
      name,
      isRequired ? 'required' : 'enabled',
    ]);
    return object(getFieldsValidation(Object.fromEntries(types)));
  });

/** The operator's own form for invoice details. */
export const InvoiceForm = ({ invoiceData, onSubmit, isLoading, isStep, error, scrollViewRef, ...view }: Props) => {
  const { t } = useTranslation();
  const [saved] = useState(invoiceData.details ?? {});
  const [defaultValues] = useState(() => startingValues(invoiceData, OperatorStorage.getOperatorCountry()));
  const fieldErrors = getResponseErrorMessage(error)?.fieldErrors;
  const form = useAppForm<Values>({ schema: schemaOf(invoiceData), defaultValues, fieldErrors });
  const values = useWatch({ control: form.control });
  const formControlsRefs = useMemo(() => genFormControlsRefs(invoiceData.fields), [invoiceData.fields]);
  const fields = shownFields(invoiceData, values);
  const refusal = useRefusal(
    error,
    fields.map(([name]) => name),
  );
  // Proposed values aren't stored yet, so the form can be saved with them as it is.
  const isUnsaved = !invoiceData.details || fields.some(([name]) => (values[name] ?? '') !== String(saved[name] ?? ''));

  const submit = form.handleSubmit(
    (filled) =>
      onSubmit({
        values: { ...Object.fromEntries(fields.map(([name]) => [name, ''])), ...asTexts(filled) },
        beginning: saved,
      }),
    (errors) =>
      scrollToInvalidFormControl({
        scrollContainerRef: scrollViewRef,
        formControlsRefs,
        errorFields: fields.map(([name]) => name).filter((name) => name in errors),
        notFocusableFields: fields.filter(([, { options }]) => options).map(([name]) => name),
      }),
  );

  const draw = (name: string, { label, type, options }: InvoiceFieldState) => {
    const field = { form, name, label, testID: name, disabled: isLoading, formControlRef: formControlsRefs[name] };
    const isDependent = options !== undefined && !Array.isArray(options);
    const items = isDependent ? options.formattedOptions[values[options.depStatekey] ?? ''] : options;
    if (isDependent ? !items : type !== FieldTypes.Select) return <FormInput key={name} {...field} />;
    const isCountry = COUNTRY_FIELDS.includes(name);
    return (
      items && (
        <FormSelect
          key={name}
          {...field}
          items={items}
          placeholder={t('invoices:select_option')}
          searchable={isDependent || isCountry}
          onChoose={isCountry ? () => REGION_FIELDS.forEach((region) => form.setValue(region, '')) : undefined}
        />
      )
    );
  };

  return (
    <FormBody testID={InvoiceFormTestIds.InvoiceFormView} {...view}>
      <FormAlert message={refusal?.message} testID={InvoiceFormTestIds.Alert} />
      {fields.map(([name, state]) => draw(name, state))}
      <SubmitButton
        form={form}
        leftIcon="floppy-disk"
        isLoading={isLoading}
        loadingText={t('profile:button.submit_loading')}
        disabled={!isStep && !isUnsaved && values.invoice_required !== 'not_required'}
        onPress={submit}
        testID={InvoiceFormTestIds.SaveButton}
      >
        {t('profile:button.submit')}
      </SubmitButton>
    </FormBody>
  );
};
