/*
 * Loads the list of vehicles, picks the one with the given id and hands it to the edit form. After
 * a save it leaves the screen and, if the caller asked for it, confirms with a toast.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeave } from '@/app/routes/useLeave';
import { useToast } from '@/design_system';
import { FormPage } from '@/shared/forms/FormPage';

import { useGetPcidsQuery } from '../../data/PcidEndpoints';
import { EditPcidForm } from './EditPcidForm';

interface Props {
  pcidId: number;
  shouldShowSuccessToast?: boolean;
}

export const EditPcidContainer = ({ pcidId, shouldShowSuccessToast }: Props) => {
  const { t } = useTranslation();
  const leave = useLeave();
  const { showSuccessToast } = useToast();
  const { data: pcids, isFetching, refetch } = useGetPcidsQuery();
  const done = () => {
    leave();
    if (shouldShowSuccessToast) showSuccessToast(t('pcid:edit-success'));
  };
  // A refetch with a list at hand sets neither the loading nor the error flag, so it doesn't take
  // the form from the user.
  return (
    <FormPage showLoading={!pcids && isFetching} errorComponent={{ show: !pcids, onErrorRetry: () => void refetch() }}>
      <EditPcidForm pcidId={pcidId} pcid={pcids?.find(({ id }) => id === pcidId)} onSaved={done} />
    </FormPage>
  );
};
