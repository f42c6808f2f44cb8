import { type RefObject, useState } from 'react';
import { type ScrollView, View, type ViewProps } from 'react-native';

import { getResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { textOr } from '@/app/localisation/texts';
import { useTranslation } from '@/app/localisation/useTranslation';
import type { Country } from '@/backend_client';
import { isFieldRequired } from '@/features/profile/data/isFieldRequired';
import { FormAlert } from '@/shared/forms/FormAlert';
import { FormBody } from '@/shared/forms/FormBody';
import { genFormControlsRefs, scrollToInvalidFormControl } from '@/shared/forms/formControls';
import { SubmitButton } from '@/shared/forms/SubmitButton';
import { useRefusal } from '@/shared/forms/useRefusal';
import { NextStepPostSignUpButton } from '../post_sign_up/NextStepPostSignUpButton';

import { useCountrySubdivisionLabel } from '../../data/profile_form/useCountrySubdivisionLabel';
import { DetailsField } from './DetailsField';
import { DetailsFormTestIds } from './DetailsFormTestIds';
import { type DetailsValues, type ProfileData, useDetailsForm } from './useDetailsForm';

const PHONE_CHANGE_LIMIT_REACHED = 'phone_change_limit_reached';

interface Props extends ViewProps {
  scrollViewRef: RefObject<ScrollView | null>;
  onSubmit: (change: DetailsValues) => Promise<void>;
  isLoading: boolean;
  profileData: ProfileData;
  countries?: readonly Country[];
  /** The error of the last try to save. */
  error?: unknown;
  /** Fields that the single sign-on fills in. */
  ssoCollectedFields?: readonly string[];
}

/** The user's contact details, as the operator wants them. */
export const DetailsForm = ({
  scrollViewRef,
  onSubmit,
  isLoading,
  profileData,
  countries,
  error,
  ssoCollectedFields,
  ...view
}: Props) => {
  const { t } = useTranslation();
  const fieldErrors = getResponseErrorMessage(error)?.fieldErrors;
  const details = useDetailsForm({ profileData, countries, ssoCollectedFields, fieldErrors });
  const { form, types, shownFields, lockedFields, country, changeIn, isUnsaved } = details;
  const refusal = useRefusal(error, shownFields);
  const [controls] = useState(() => genFormControlsRefs(types));
  const stateLabel = useCountrySubdivisionLabel(country);
  const { errors } = form.formState;

  const labelOf = (name: string) => {
    const label = textOr(`profile:label.${name}`, name, t);
    return `${name === 'state' ? stateLabel : label}${isFieldRequired(types[name]) ? '*' : ''}`;
  };
  /** The next text field for the return key. None before a choice: the keyboard then closes to make room. */
  const textFieldAt = (index: number) => {
    const name = shownFields[index];
    return name === 'country' || name === 'state' ? undefined : name;
  };
  const submit = form.handleSubmit(
    (values) => onSubmit(changeIn(values)),
    (invalid) =>
      scrollToInvalidFormControl({
        scrollContainerRef: scrollViewRef,
        formControlsRefs: controls,
        errorFields: shownFields.filter((name) => invalid[name]),
        notFocusableFields: ['country', 'state'],
      }),
  );

  return (
    <View testID={DetailsFormTestIds.DetailsView}>
      <FormBody {...view}>
        <FormAlert
          message={refusal?.flagErrors?.includes(PHONE_CHANGE_LIMIT_REACHED) ? null : refusal?.message}
          testID={DetailsFormTestIds.Alert}
        />
        {shownFields.map((name, index) => (
          <DetailsField
            key={name}
            name={name}
            details={details}
            label={labelOf(name)}
            disabled={isLoading || lockedFields.includes(name)}
            countries={countries}
            next={textFieldAt(index + 1)}
            formControlRef={controls[name]}
          />
        ))}
        <SubmitButton
          form={form}
          leftIcon="floppy-disk"
          isLoading={isLoading}
          loadingText={t('profile:button.submit_loading')}
          disabled={!isUnsaved || shownFields.some((name) => errors[name])}
          onPress={submit}
          testID={DetailsFormTestIds.SaveButton}
        >
          {t('profile:button.submit')}
        </SubmitButton>
        <NextStepPostSignUpButton />
      </FormBody>
    </View>
  );
};
