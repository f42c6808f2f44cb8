/*
 * Shows one contract certificate with its name, status, payment method and expiry, and offers the
 * actions that its state allows. It changes nothing itself: pressing a button calls back to the
 * parent, which asks for confirmation and runs the request.
 */
import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { type Emaid, RfidCardStatusEnum } from '@/backend_client';
import { ButtonIcon, ItemsGroup } from '@/design_system';

import { canReissueEmaid } from '../../data/canReissueEmaid';
import { EntryHead } from '../lists/EntryHead';
import { TagFacts } from '../lists/TagFacts';

interface Props {
  emaid: Emaid;
  isReissuing: boolean;
  onReissue: () => void;
  onDelete: () => void;
}

export const EmaidItem = ({ emaid, isReissuing, onReissue, onDelete }: Props) => {
  const { t } = useTranslation();
  // Date.now is passed uncalled, so React runs it once at mounting. The reissue button then
  // doesn't come or go merely because a later render happens at another time.
  const [now] = useState(Date.now);
  const { id, status, expireAt, paymentMethod } = emaid;
  // An empty name gets the fallback as well, so the buttons' labels have something to refer to.
  const name = emaid.name || t('pcid:emaid-unnamed');
  return (
    <ItemsGroup rowGap={1} testID={`emaid-item-${id}`}>
      <EntryHead name={name}>
        {canReissueEmaid(status, expireAt, now) && (
          <ButtonIcon
            icon="arrow-clockwise"
            aria-label={`${t('pcid:reissue-button')} ${name}`}
            disabled={isReissuing}
            onPress={onReissue}
          />
        )}
        {status !== RfidCardStatusEnum.Active && (
          <ButtonIcon icon="trash" aria-label={`${t('rfids:delete-button')} ${name}`} onPress={onDelete} />
        )}
      </EntryHead>
      <TagFacts texts="pcid" status={status} payment={paymentMethod} expiry={expireAt} />
    </ItemsGroup>
  );
};
