import { useLayoutEffect } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useLeave } from '@/app/routes/useLeave';
import { IdTagTypeEnum } from '@/backend_client';
import { useToast } from '@/design_system';
import { FormPage } from '@/shared/forms/FormPage';

import { useGetRfIdTagsQuery } from '../../data';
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
  const { currentData: tags, isFetching, refetch } = useGetRfIdTagsQuery(tagType);
  const tag = tags?.find((each) => each.id === id);
  const title = tagType === IdTagTypeEnum.Rfid ? t('rfids:titles.edit') : (tag?.vid ?? '');
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const done = () => {
    leave();
    if (shouldShowSuccessToast) showSuccessToast(t('rfids:mac-address-success'));
  };

  return (
    <FormPage showLoading={!tags && isFetching} errorComponent={{ show: !tags, onErrorRetry: () => void refetch() }}>
      <EditTagForm key={id} id={id} type={tagType} tag={tag} onSaved={done} />
    </FormPage>
  );
};
