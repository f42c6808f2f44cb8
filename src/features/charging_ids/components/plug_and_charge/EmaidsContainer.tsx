/*
 * Lists the contract certificates of one vehicle and lets the user issue, reissue and delete them.
 * The certificates are taken from the cached list of vehicles, not from a query of their own.
 * Issuing starts at once, while the other two first store an id, which opens a confirmation, and
 * clear it when the request is over. Results are told by toasts, and a failed deletion also stays
 * as a notice in the list.
 */
import { useState } from 'react';

import { api } from '@/app/cache/api';
import { PcidApiTag } from '@/app/cache/tags';
import type { TextKey } from '@/app/localisation/TextKey';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { IdTagTypeEnum } from '@/backend_client';
import { Alert, Button, useToast } from '@/design_system';
import { ConfirmModal } from '@/shared/confirm/ConfirmModal';

import { explainFailure } from '../../data/explainFailure';
import { useGetPcidsQuery, useIssueEmaidMutation, useReissueEmaidMutation } from '../../data/PcidEndpoints';
import { useDeleteRfIdTagMutation } from '../../data/RfIdEndpoints';
import { FailureAlert } from '../forms/FailureAlert';
import { ListPage } from '../lists/ListPage';
import { EmaidItem } from './EmaidItem';

/** The contract certificates that were issued for one vehicle. */
export const EmaidsContainer = ({ pcidId }: { pcidId: number }) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { showSuccessToast, showErrorToast } = useToast();
  const { data: pcids, ...read } = useGetPcidsQuery();
  // Undefined means that the vehicles aren't known yet. Once they are, a vehicle that is missing
  // or has no idTags gives an empty list, so the page can tell "not loaded" from "nothing issued".
  const emaids = pcids && (pcids.find(({ id }) => id === pcidId)?.idTags ?? []);
  const [issueEmaid, issuing] = useIssueEmaidMutation();
  const [reissueEmaid, reissuing] = useReissueEmaidMutation();
  const [deleteTag, deletion] = useDeleteRfIdTagMutation();
  // The id is also the switch of its dialog: set opens it, undefined closes it. Neither id is
  // replaced while its request runs, as the reissue buttons are disabled and a press on delete is
  // ignored; otherwise the end of one request would clear the id picked for the next.
  const [toReissue, setToReissue] = useState<number>();
  const [toDelete, setToDelete] = useState<number>();

  // Issuing, reissuing and deleting don't wait for each other.
  const [aloneIssuing, aloneReissuing, aloneDeleting] = [useOneAtATime(), useOneAtATime(), useOneAtATime()];
  // The text for issuing is the fallback for reissuing too, when explainFailure has nothing more
  // specific to say.
  const tell = ({ error }: { error?: unknown }, success: TextKey) =>
    error ? showErrorToast(explainFailure(error, t('pcid:issue-error'))) : showSuccessToast(t(success));
  const issue = () => aloneIssuing(async () => tell(await issueEmaid({ pcidId }), 'pcid:issue-success'));
  const reissue = () =>
    aloneReissuing(async () => {
      // The id is cleared after a failure as well, so the dialog closes and the toast carries the
      // message.
      if (toReissue) tell(await reissueEmaid({ emaidId: toReissue }), 'pcid:reissue-success');
      setToReissue(undefined);
    });
  const remove = () =>
    aloneDeleting(async () => {
      if (!toDelete) return;
      // Certificates are deleted through the endpoint for tags, with the type of a card.
      const { error } = await deleteTag({ id: toDelete, type: IdTagTypeEnum.Rfid });
      // That endpoint belongs to the tags, so on success the list of vehicles, which holds the
      // certificates, is invalidated by hand. Without this a deleted certificate could stay on the
      // screen.
      if (error) showErrorToast(explainFailure(error, t('pcid:delete-error')));
      else dispatch(api.util.invalidateTags([PcidApiTag.PcidList]));
      setToDelete(undefined);
    });

  // Part of the translation keys below: two certificates give "pcid:emaids-info-title", none gives
  // "pcid:emaids-empty-title". A list that isn't loaded counts as empty here.
  const notice = emaids?.length ? 'info' : 'empty';
  return (
    <>
      <ListPage
        entries={emaids}
        read={read}
        renderEntry={(emaid) => (
          <EmaidItem
            emaid={emaid}
            isReissuing={reissuing.isLoading}
            onReissue={() => setToReissue(emaid.id)}
            onDelete={() => deletion.isLoading || setToDelete(emaid.id)}
          />
        )}
        notices={
          <>
            <Alert title={t(`pcid:emaids-${notice}-title`)} message={t(`pcid:emaids-${notice}-message`)} />
            <FailureAlert title="pcid:error-title" error={deletion.error} />
          </>
        }
      >
        <Button isLoading={issuing.isLoading} onPress={issue}>
          {t('pcid:issue-button')}
        </Button>
      </ListPage>
      <ConfirmModal
        isVisible={Boolean(toDelete)}
        title={t('pcid:delete-emaid-confirm-title')}
        text={t('pcid:delete-emaid-confirm-descr')}
        confirmLabel={t('pcid:delete-emaid-confirm-title')}
        cancelLabel={t('pcid:delete-cancel-button')}
        isLoading={deletion.isLoading}
        onConfirm={remove}
        onClose={() => setToDelete(undefined)}
      />
      <ConfirmModal
        isVisible={Boolean(toReissue)}
        title={t('pcid:reissue-emaid-confirm-title')}
        text={t('pcid:reissue-emaid-confirm-descr')}
        confirmLabel={t('pcid:reissue-confirm-button')}
        cancelLabel={t('pcid:cancel-button')}
        isLoading={reissuing.isLoading}
        onConfirm={reissue}
        onClose={() => setToReissue(undefined)}
      />
    </>
  );
};
