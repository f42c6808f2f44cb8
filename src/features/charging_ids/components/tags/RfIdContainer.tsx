/*
 * Lists the tags of one type and deletes them after a confirmation. Pressing delete stores the
 * tag's id as the candidate, which opens the dialog; confirming sends the request, and success
 * clears the candidate again. A failure is shown in the dialog while that is open and among the
 * list's notices afterwards. Cards get buttons for adding one, while vehicles get a hint on how
 * they enter the list.
 */
import { useLayoutEffect, useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { IdTagTypeEnum } from '@/backend_client';
import { Alert } from '@/design_system';
import { ConfirmModal } from '@/shared/confirm/ConfirmModal';

import { useDeleteRfIdTagMutation, useGetRfIdTagsQuery } from '../../data/RfIdEndpoints';
import { FailureAlert } from '../forms/FailureAlert';
import { ListPage } from '../lists/ListPage';
import { AddCardButtons } from './AddCardButtons';
import { AutochargeHint } from './AutochargeHint';
import { RfIdItem } from './RfIdItem';
import { useCanCreateRfId } from './useCanCreateRfId';

interface Props {
  tagType?: IdTagTypeEnum;
}

/** The user's cards, or the vehicles that chargers recognise. */
export const RfIdContainer = ({ tagType = IdTagTypeEnum.Rfid }: Props) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const areCards = tagType === IdTagTypeEnum.Rfid;
  const title = t(areCards ? 'menu:items.rfidCards' : 'menu:items.autocharge');
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // currentData is undefined while another type's tags are being read, whereas data would still
  // hold the previous type's, and cards would appear under the title for vehicles.
  const { currentData: tags, ...read } = useGetRfIdTagsQuery(tagType);
  // Either a text that says why no card can be added, or something falsy. The text serves as the
  // alert's message and also disables the buttons for adding.
  const whyNoNewCard = useCanCreateRfId();

  const [deleteTag, deletion] = useDeleteRfIdTagMutation();
  const [candidate, setCandidate] = useState<number>();
  const alone = useOneAtATime();
  const askToDelete = (id: number) => {
    // One deletion at a time: its answer would be taken for that of the next tag.
    if (deletion.isLoading) return;
    // Clears the failure of an earlier deletion, which the dialog would otherwise show for a tag
    // that hasn't been tried yet.
    deletion.reset();
    setCandidate(id);
  };
  const confirmDeletion = () =>
    alone(async () => {
      // After a failure the candidate stays, so the dialog remains open with the error and the
      // user can confirm again.
      if (candidate && !(await deleteTag({ id: candidate, type: tagType })).error) setCandidate(undefined);
    });

  // An open confirmation shows the failure itself.
  const lastFailure = candidate ? undefined : deletion.error;
  // Without this check the list would be handed a fragment, which is truthy even when nothing in
  // it renders. A list that isn't loaded doesn't count as empty.
  const hasNotices = Boolean(whyNoNewCard || lastFailure) || tags?.length === 0;

  return (
    <>
      <ListPage
        entries={tags}
        read={read}
        renderEntry={(tag) => <RfIdItem rfId={tag} onSelectToDelete={() => askToDelete(tag.id)} />}
        notices={
          hasNotices && (
            <>
              {whyNoNewCard ? (
                <Alert
                  type="danger"
                  title={t('rfids:titles.error')}
                  message={whyNoNewCard}
                  onPress={() => navigation.navigate('ProfileVerify')}
                />
              ) : null}
              {tags?.length === 0 && (
                <Alert title={t(areCards ? 'rfids:no-cards' : 'rfids:mac_address.no-vehicle-ids')} />
              )}
              <FailureAlert error={lastFailure} />
            </>
          )
        }
      >
        {areCards ? <AddCardButtons disabled={Boolean(whyNoNewCard)} /> : <AutochargeHint />}
      </ListPage>
      <ConfirmModal
        isVisible={Boolean(candidate)}
        title={t('rfids:delete-confirm-title')}
        text={t('rfids:delete-confirm-descr')}
        confirmLabel={t('rfids:delete-confirm-title')}
        cancelLabel={t('rfids:cancel-button')}
        isLoading={deletion.isLoading}
        onConfirm={confirmDeletion}
        onClose={() => setCandidate(undefined)}
      >
        <FailureAlert error={deletion.error} />
      </ConfirmModal>
    </>
  );
};
