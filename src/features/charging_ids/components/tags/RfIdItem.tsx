import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch } from '@/app/state/hooks';
import { IdTagTypeEnum, type RfIdTag } from '@/backend_client';
import { ButtonIcon, ItemsGroup } from '@/design_system';
import { setRfIdPaymentMethod } from '@/features/payments/data/paymentSlice';

import { EntryHead } from '../lists/EntryHead';
import { TagFacts } from '../lists/TagFacts';

interface Props {
  rfId: RfIdTag;
  onSelectToDelete: () => void;
}

export const RfIdItem = ({ rfId, onSelectToDelete }: Props) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { id, type, name, token, vid, status, payment_method: payment, expire_at: expiry } = rfId;
  const number = (type === IdTagTypeEnum.MacAddress && vid) || token;

  const edit = () => {
    // Without a method of its own the choice is emptied, or that of the last tag would linger.
    dispatch(setRfIdPaymentMethod(typeof payment === 'number' ? { paymentId: payment } : {}));
    navigation.navigate('EditRfIdTag', { id, tagType: type });
  };

  return (
    <ItemsGroup rowGap={1} testID={`rfid-item-${id}`}>
      <EntryHead name={name} number={number} onPress={edit}>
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
