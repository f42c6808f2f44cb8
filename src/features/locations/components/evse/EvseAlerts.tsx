import type { TextKey } from '@/app/localisation/TextKey';
import { useTranslation } from '@/app/localisation/useTranslation';
import { type EvseDetails, EVSEStatusEnum } from '@/backend_client';
import { Alert } from '@/design_system';

const IN_USE: readonly unknown[] = ['charging', 'suspendedEV', 'suspendedEVSE', 'occupied', 'finishing'];

const NOTICES: Partial<Record<string, TextKey>> = {
  reserved: 'session:start.reserved',
  preparing: 'session:start.preparing-message',
  faulted: 'session:start.faulted',
  unavailable: 'session:start.unavailable',
  'out of order': 'session:start.unavailable',
};

interface Props {
  evse: EvseDetails;
  isOccupiedByUser: boolean;
  isReservedByUser: boolean;
}

const noticeOf = ({
  evse: { status, isLongTermUnavailable, isTemporarilyUnavailable },
  isOccupiedByUser,
  isReservedByUser,
}: Props): TextKey | undefined => {
  if (isLongTermUnavailable) return 'session:start.no-network-message';
  if (IN_USE.includes(status)) return isOccupiedByUser ? undefined : 'session:start.occupied-message';
  const notice = status === EVSEStatusEnum.Reserved && isReservedByUser ? undefined : NOTICES[status ?? ''];
  // Its last status may still be "available".
  return notice ?? (isTemporarilyUnavailable ? 'session:start.unavailable' : undefined);
};

/** Tells why the user can't simply charge at this EVSE now. */
export const EvseAlerts = (props: Props) => {
  const { t } = useTranslation();
  const notice = noticeOf(props);
  return notice && <Alert type="warning" title={t(notice)} />;
};
