import type { TextKey } from '@/app/localisation/TextKey';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import type { EvseErrorCodeEnum } from '@/backend_client';
import { SessionAlert } from '@/features/locations/components/SessionAlert';

import { selectActiveSessionEvseErrorCode } from '../../data/sessionSlice';

const TEXTS: Partial<Record<EvseErrorCodeEnum, TextKey>> = {
  EVCommunicationError: 'session:error-code.EVCommunicationError',
  GroundFailure: 'session:error-code.EVCommunicationError',
  ConnectorLockFailure: 'session:error-code.ConnectorLockFailure',
};

/** Shows those errors of a charger that the driver can do something about. */
export const EvseErrorCodAlert = () => {
  const { t } = useTranslation();
  const code = useAppSelector(selectActiveSessionEvseErrorCode);
  const text = code && TEXTS[code];
  return text ? <SessionAlert type="danger" message={t(text)} /> : null;
};
