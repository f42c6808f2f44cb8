/*
 * Edits a card or a recognised vehicle: its name, payment method and status, and for vehicles also
 * the type. Name, type and status live in the form, but the payment method lives in the store,
 * where TagPaymentRow's screen changes it. Saving merges the tag's latest known state, the user's
 * changes and the payer into one payload. A tag that has expired can be looked at but not changed.
 */
import { useState } from 'react';

import { changedMembers } from '@/app/cache/changedMembers';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { IdTagTypeEnum, RfidCardStatusEnum, type RfIdTag, RFidVehicleTypeEnum } from '@/backend_client';
import { useToast } from '@/design_system';
import { selectRfIdPaymentMethod } from '@/features/payments/data/paymentSlice';
import { FormBody } from '@/shared/forms/FormBody';
import { FormInput } from '@/shared/forms/FormInput';
import { FormSelect } from '@/shared/forms/FormSelect';

import { CHOSEN_STATUSES, editTagSchema } from '../../data/editTagSchema';
import { explainFailure } from '../../data/explainFailure';
import { payerOf } from '../../data/payerOf';
import { useUpdateRfIdTagMutation } from '../../data/RfIdEndpoints';
import { FailureAlert } from '../forms/FailureAlert';
import { Hint } from '../forms/Hint';
import { SaveOrCancel } from '../forms/SaveOrCancel';
import { useTagForm } from '../forms/useTagForm';
import { TagPaymentRow } from '../payment/TagPaymentRow';
import { useTagPayment } from '../payment/useTagPayment';
import { useTagPaymentAnew } from '../payment/useTagPaymentAnew';

interface Props {
  id: number;
  type: IdTagTypeEnum;
  /** `undefined` when the list of tags doesn't contain it. */
  tag: RfIdTag | undefined;
  onSaved: () => void;
}

/**
 * Used both for the form's starting values and for the latest state when saving, so the two have
 * the same members. A null vehicle_type becomes undefined, which the form treats as not chosen.
 */
const valuesOf = (tag: RfIdTag | undefined) => ({
  name: tag?.name ?? '',
  status: tag?.status,
  vehicle_type: tag?.vehicle_type ?? undefined,
});

export const EditTagForm = ({ id, type, tag, onSaved }: Props) => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const { paymentId } = useTagPayment();
  const [updateTag, { error }] = useUpdateRfIdTagMutation();
  const isCard = type === IdTagTypeEnum.Rfid;
  // Fixed at mounting: saving compares the form's values with these to find what the user changed.
  const [beginning] = useState(() => valuesOf(tag));
  const { form, isValid, isBusy } = useTagForm({ schema: editTagSchema(isCard), defaultValues: beginning, error });
  const payment = useAppSelector(selectRfIdPaymentMethod);
  // Puts the tag's own method into the store and returns that same object. As long as the store
  // holds it, nothing was chosen in this form. A tag without a numeric method starts with an empty
  // choice.
  const ownPayment = useTagPaymentAnew(
    typeof tag?.payment_method === 'number' ? { paymentId: tag.payment_method } : undefined,
  );
  const isExpired = tag?.status === RfidCardStatusEnum.Expired;
  // Expired and disabled aren't states that the user may leave from here, so the status field is
  // hidden for both. A disabled tag can still be renamed, whereas an expired one is locked
  // altogether.
  const hasStatusChoice = !isExpired && tag?.status !== RfidCardStatusEnum.Disabled;
  const disabled = isBusy || isExpired;

  // The payload is a function of the latest tag, and later spreads win. If the form began with
  // "Key ring" and active, the latest state is "Lost" and suspended, and the user types "Spare",
  // then "Spare" and suspended go out. For the payer, hasChosen compares objects by reference, not
  // by id, so the object from useTagPaymentAnew must not be copied on the way.
  const save = form.handleSubmit(async (values) => {
    // A card that was blocked on another phone stays blocked when it is renamed here. So if its latest state can't be
    // read, only the changes go out.
    const payload = (latest: RfIdTag | undefined) => ({
      ...(latest && valuesOf(latest)),
      ...changedMembers(values, beginning),
      payment_method: payerOf({
        stored: tag?.payment_method,
        latest: latest?.payment_method,
        named: paymentId,
        hasChosen: payment !== ownPayment,
      }),
    });
    const answer = await updateTag({ id, type, payload });
    // A failure is told twice, by this toast and by the alert in the form, which stays open with
    // the user's input.
    if (answer.error) showErrorToast(explainFailure(answer.error, t('common:generic-error.message')));
    else onSaved();
  });

  return (
    <FormBody>
      <FormInput
        form={form}
        name="name"
        label={`${t(isCard ? 'rfids:tag-name-placeholder' : 'rfids:tag-description-placeholder')}*`}
        disabled={disabled}
      />
      {!isCard && (
        <>
          <Hint>{t('rfids:tag-description-label')}</Hint>
          <FormSelect
            form={form}
            name="vehicle_type"
            label={`${t('rfids:tag-vehicle-type-label')} *`}
            items={[
              { label: t('rfids:vehicle_type.company'), value: RFidVehicleTypeEnum.CompanyCar },
              { label: t('rfids:vehicle_type.private'), value: RFidVehicleTypeEnum.PrivateCar },
            ]}
            disabled={disabled}
          />
        </>
      )}
      <TagPaymentRow disabled={disabled} skipSepaNonTokenized />
      {hasStatusChoice && (
        <FormSelect
          form={form}
          name="status"
          label={t('rfids:status-label')}
          items={CHOSEN_STATUSES.map((value) => ({ label: t(`rfids:status-${value}`), value }))}
          disabled={isBusy}
        />
      )}
      {hasStatusChoice && !isCard && <Hint>{t('rfids:tag-status-description')}</Hint>}
      <FailureAlert error={error} />
      <SaveOrCancel texts="rfids" canSave={isValid && !isExpired} isBusy={isBusy} onSave={save} />
    </FormBody>
  );
};
