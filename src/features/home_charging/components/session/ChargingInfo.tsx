/*
 * Shows the state of a session as a coloured badge, with a notice below it while a stop is under
 * way. The label and its explanation come from sessionBadge, which weighs the EVSE, two settings
 * of the charger and whether a stop was requested. That request is shared by session id with the
 * buttons that send it, so the badge changes at the press, before the session itself does.
 */
import { textOr } from '@/app/localisation/texts';
import { useTranslation } from '@/app/localisation/useTranslation';
import type { PersonalChargePointEvse } from '@/backend_client';
import { Alert, Icon, Typography, useTheme } from '@/design_system';
import { showAlert } from '@/platform/dialogs/showAlert';
import { PressArea } from '@/shared/press_area/PressArea';

import { sessionBadge } from '../../data/session/sessionBadge';
import { useIsStopRequested } from './useStopHomeSession';

interface Props {
  evse: PersonalChargePointEvse;
  isKeepAwakeEnabled?: boolean;
  randomisedDelayEnabled?: boolean;
}

export const ChargingInfo = (props: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const isStopRequested = useIsStopRequested(props.evse.session?.id);
  // The explanation decides what the badge is: with one it is a button that opens an alert,
  // without one a mere status that can't be pressed.
  const { label, explanation } = sessionBadge({ ...props, isStopRequested }, t);
  return (
    <>
      <PressArea
        role={explanation ? 'button' : 'status'}
        disabled={!explanation}
        onPress={() => showAlert('', explanation)}
        style={{
          alignSelf: 'center',
          flexDirection: 'row',
          alignItems: 'center',
          gap: theme.spacingXS,
          paddingHorizontal: theme.spacingS,
          paddingVertical: theme.spacingXS,
          borderRadius: 999,
          backgroundColor: isStopRequested ? theme.colorInfo30 : theme.colorSuccess30,
        }}
      >
        <Typography>{textOr(`personalAssets:connector-statuses.${label}`, label, t)}</Typography>
        {explanation ? <Icon icon="info" size="S" /> : null}
      </PressArea>
      {isStopRequested && props.evse.tariff && (
        <Alert type="info" title={t('personalAssets:status-message.finishing')} />
      )}
    </>
  );
};
