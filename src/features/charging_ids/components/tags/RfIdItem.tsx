import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { IdTagTypeEnum, type RfIdTag } from '@/backend_client';
import { ButtonIcon, ItemsGroup } from '@/design_system';

import { EntryHead } from '../lists/EntryHead';
import { TagFacts } from '../lists/TagFacts';

interface Props {
  rfId: RfIdTag;
  onSelectToDelete: () => void;
}

export const RfIdItem = ({ rfId, onSelectToDelete }: Props) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { id, type, name, token, vid, status, payment_method: payment, expire_at: expiry } = rfId;
  const number = (type === IdTagTypeEnum.MacAddress && vid) || token;

  return (
    <ItemsGroup rowGap={1} testID={`rfid-item-${id}`}>
      <EntryHead name={name} number={number} onPress={() => navigation.navigate('EditRfIdTag', { id, tagType: type })}>
        <ButtonIcon
          icon="trash"
          aria-label={`${t('rfids:delete-button')} ${name || number}`}
          onPress={onSelectToDelete}
        />
      </EntryHead>
      <TagFacts texts="rfids" {...{ status, payment, expiry }} />
    </ItemsGroup>
  );
};
