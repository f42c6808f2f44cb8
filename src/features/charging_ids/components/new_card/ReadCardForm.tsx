import { object, string } from 'yup';

import { answerOf } from '@/app/cache/answerOf';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { IdTagTypeEnum } from '@/backend_client';
import { Button } from '@/design_system';
import { FormBody } from '@/shared/forms/FormBody';
import { FormInput } from '@/shared/forms/FormInput';

import { isToldAtField, useDeleteRfIdTagMutation, useUpdateRfIdTagMutation } from '../../data';
import { FailureAlert } from '../forms/FailureAlert';
import { useTagForm } from '../forms/useTagForm';
import { TagPaymentRow } from '../payment/TagPaymentRow';
import { useTagPayment } from '../payment/useTagPayment';
import { SystemBack } from './SystemBack';

const schema = object({ name: string().required() });

interface Props {
  id: number;
  onDone: () => void;
}

/** The backend holds a card from the moment it is read: adding names it, cancelling deletes it. */
export const ReadCardForm = ({ id, onDone }: Props) => {
  const { t } = useTranslation();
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
  const discard = () =>
    finishBy(async () => {
      const answer = await deleteTag(card);
      // Gone already, as after a lost answer: there is no other way off this screen.
      return answerOf(answer.error).status === 404 ? {} : answer;
    });

  return (
    <FormBody>
      <SystemBack onPress={discard} />
      <TagPaymentRow />
      <FormInput form={form} name="name" label={`${t('rfids:tag-name-placeholder')}*`} disabled={isBusy} />
      {!isToldAtField(update.error, ['name']) && <FailureAlert error={update.error ?? deletion.error} />}
      <Button isLoading={isBusy} disabled={!isValid || deletion.isLoading} onPress={add}>
        {t('rfids:add-button')}
      </Button>
      <Button type="secondary" isLoading={deletion.isLoading} disabled={isBusy} onPress={discard}>
        {t('rfids:cancel-button')}
      </Button>
    </FormBody>
  );
};
