import { object } from 'yup';

import { api } from '@/app/cache/api';
import { RfIdApiTag } from '@/app/cache/tags';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { IdTagTypeEnum } from '@/backend_client';
import { Button } from '@/design_system';
import { FormBody } from '@/shared/forms/FormBody';
import { FormInput } from '@/shared/forms/FormInput';

import { isToldAtField } from '../../data/explainFailure';
import { filledText } from '../../data/filledText';
import { useDeleteRfIdTagMutation, useUpdateRfIdTagMutation } from '../../data/RfIdEndpoints';
import { FailureAlert } from '../forms/FailureAlert';
import { useTagForm } from '../forms/useTagForm';
import { TagPaymentRow } from '../payment/TagPaymentRow';
import { useTagPayment } from '../payment/useTagPayment';
import { useTagPaymentAnew } from '../payment/useTagPaymentAnew';
import { SystemBack } from './SystemBack';

const schema = object({ name: filledText() });

interface Props {
  id: number;
  onDone: () => void;
}

/** The backend saves a card as soon as it is read. So this form's "add" only names it, and "cancel" deletes it. */
export const ReadCardForm = ({ id, onDone }: Props) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  useTagPaymentAnew();
  const { paymentId } = useTagPayment();
  const [updateTag, update] = useUpdateRfIdTagMutation();
  const [deleteTag, deletion] = useDeleteRfIdTagMutation();
  const { form, isValid, isBusy } = useTagForm({ schema, defaultValues: { name: '' }, error: update.error });
  const card = { id, type: IdTagTypeEnum.Rfid };

  const alone = useOneAtATime();
  const finishBy = (request: () => Promise<{ error?: unknown }>) =>
    alone(async () => {
      update.reset();
      deletion.reset();
      if (!(await request()).error) onDone();
    });
  const add = form.handleSubmit(({ name }) =>
    finishBy(() => updateTag({ ...card, payload: { name, payment_method: paymentId } })),
  );
  const discard = () => finishBy(() => deleteTag(card));
  // Closes the form though the card couldn't be deleted. It may still be the user's, so the list is read again.
  const close = () => {
    dispatch(api.util.invalidateTags([RfIdApiTag.RfIdTags]));
    onDone();
  };

  return (
    <FormBody>
      <SystemBack onPress={deletion.isError ? close : discard} />
      <TagPaymentRow />
      <FormInput form={form} name="name" label={`${t('rfids:tag-name-placeholder')}*`} disabled={isBusy} />
      {!isToldAtField(update.error, ['name']) && <FailureAlert error={update.error ?? deletion.error} />}
      <Button isLoading={isBusy} disabled={!isValid || deletion.isLoading} onPress={add}>
        {t('rfids:add-button')}
      </Button>
      <Button type="secondary" isLoading={deletion.isLoading} disabled={isBusy} onPress={discard}>
        {t('rfids:cancel-button')}
      </Button>
      {deletion.isError && (
        <Button type="text" onPress={close}>
          {t('common:close')}
        </Button>
      )}
    </FormBody>
  );
};
