import { useState } from 'react';
import { object } from 'yup';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { Button } from '@/design_system';
import { ConfirmModal } from '@/shared/confirm/ConfirmModal';
import { FormBody } from '@/shared/forms/FormBody';
import { FormInput } from '@/shared/forms/FormInput';
import { FormPage } from '@/shared/forms/FormPage';

import { isToldAtField } from '../../data/explainFailure';
import { filledText } from '../../data/filledText';
import { useCreateRfIdTagMutation } from '../../data/RfIdEndpoints';
import { FailureAlert } from '../forms/FailureAlert';
import { useTagForm } from '../forms/useTagForm';
import { TagPaymentRow } from '../payment/TagPaymentRow';
import { useTagPayment } from '../payment/useTagPayment';
import { useTagPaymentAnew } from '../payment/useTagPaymentAnew';
import { useBackToTags } from '../tags/useBackToTags';

const schema = object({ token: filledText(), name: filledText() });

/** Adds a card by the number that is printed on it. */
export const RfIdManualCreateContainer = () => {
  const { t } = useTranslation();
  const backToTags = useBackToTags();
  useTagPaymentAnew();
  const { paymentId } = useTagPayment();
  const [createTag, { error, isLoading }] = useCreateRfIdTagMutation();
  const { form, isBusy } = useTagForm({ schema, defaultValues: { token: '', name: '' }, error });
  const [pending, setPending] = useState<{ token: string; name: string }>();
  const disabled = isBusy || isLoading;

  const alone = useOneAtATime();
  const create = () =>
    alone(async () => {
      if (!pending) return;
      const answer = await createTag({ ...pending, payment_method: paymentId });
      setPending(undefined);
      if (!answer.error) backToTags();
    });

  return (
    <>
      <FormPage>
        <FormBody>
          <FormInput
            form={form}
            name="token"
            next="name"
            label={`${t('rfids:tag-token-placeholder')}*`}
            autoCorrect={false}
            disabled={disabled}
          />
          <FormInput form={form} name="name" label={`${t('rfids:tag-name-placeholder')}*`} disabled={disabled} />
          <TagPaymentRow />
          {!isToldAtField(error, ['token', 'name']) && <FailureAlert error={error} />}
          <Button isLoading={disabled} onPress={form.handleSubmit((card) => setPending(card))}>
            {t('rfids:add-button')}
          </Button>
          <Button type="secondary" onPress={backToTags}>
            {t('rfids:cancel-button')}
          </Button>
        </FormBody>
      </FormPage>
      <ConfirmModal
        isVisible={Boolean(pending)}
        title={t('rfids:manual-create-confirmation', { rfidTag: pending?.token ?? '' })}
        isLoading={isLoading}
        onConfirm={create}
        onClose={() => setPending(undefined)}
      />
    </>
  );
};
