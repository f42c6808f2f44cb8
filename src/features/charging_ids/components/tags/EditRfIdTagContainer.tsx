/*
 * Finds one tag, a card or a recognised vehicle, in the list of its type and opens the edit form
 * for it. The cached list is looked at first, because whether the tag is in it decides if the
 * query must read again. The container also sets the screen's title and handles what follows a
 * save.
 */
import { useLayoutEffect } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useLeave } from '@/app/routes/useLeave';
import { IdTagTypeEnum } from '@/backend_client';
import { useToast } from '@/design_system';
import { FormPage } from '@/shared/forms/FormPage';

import { RfIdEndpoints, useGetRfIdTagsQuery } from '../../data/RfIdEndpoints';
import { EditTagForm } from './EditTagForm';

interface Props {
  id: number;
  tagType?: IdTagTypeEnum;
  shouldShowSuccessToast?: boolean;
}

export const EditRfIdTagContainer = ({ id, tagType = IdTagTypeEnum.Rfid, shouldShowSuccessToast }: Props) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const leave = useLeave();
  const { showSuccessToast } = useToast();
  // useQueryState looks into the cache without starting a request, so the tag can be searched
  // before the query below is set up.
  const tags = RfIdEndpoints.endpoints.getRfIdTags.useQueryState(tagType).currentData;
  const tag = tags?.find((each) => each.id === id);
  // The known list may lack a vehicle that a charger has just recognised, and is then read again.
  const { isFetching, isError, refetch } = useGetRfIdTagsQuery(tagType, { refetchOnMountOrArgChange: !tag });
  const title = tagType === IdTagTypeEnum.Rfid ? t('rfids:titles.edit') : tag?.vid || t('menu:items.autocharge');
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const done = () => {
    leave();
    if (shouldShowSuccessToast) showSuccessToast(t('rfids:mac-address-success'));
  };

  // EditTagForm takes its starting values at mounting. The key therefore changes when the tag
  // turns up, say from "5 false" to "5 true", and a fresh form begins with the tag's real values.
  return (
    <FormPage
      showLoading={!tag && isFetching}
      errorComponent={{ show: !tags || (!tag && isError), onErrorRetry: () => void refetch() }}
    >
      <EditTagForm key={`${id} ${Boolean(tag)}`} id={id} type={tagType} tag={tag} onSaved={done} />
    </FormPage>
  );
};
