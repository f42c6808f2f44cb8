import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { ChargingSession, EvseDetails } from '@/backend_client';
import { ItemsGroup, useTheme } from '@/design_system';
import { PressArea } from '@/shared/press_area/PressArea';

import { EVSEActiveSessionInfo } from './EVSEActiveSessionInfo';
import { EVSEConnectors } from './EVSEConnectors';
import { EVSEStatusRow } from './EVSEStatusRow';
import { useCanStartCharging } from './useCanStartCharging';

interface Props {
  evse: EvseDetails;
  /** The user's own session at this EVSE. */
  activeSessionForEvse?: ChargingSession;
  showStatus?: boolean;
  showPricing?: boolean;
  onPress?: (evse: EvseDetails, activeSession: ChargingSession | undefined) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The card of one EVSE. */
export const EVSE = memo(
  ({ evse, activeSessionForEvse, showStatus = false, showPricing = false, onPress, disabled, style }: Props) => {
    const { theme } = useTheme();
    const { label, maxPower, connectors, identifier } = evse;
    const card = (
      <ItemsGroup rowGap={theme.spacingItemsGroup} style={style}>
        <EVSEConnectors
          {...{ label, maxPower, connectors }}
          evseIdentifier={identifier}
          canStartCharging={useCanStartCharging(evse)}
        />
        {showStatus && <EVSEStatusRow evse={evse} activeSession={activeSessionForEvse} showPricing={showPricing} />}
        <EVSEActiveSessionInfo evse={evse} />
      </ItemsGroup>
    );
    return onPress ? (
      <PressArea onPress={() => onPress(evse, activeSessionForEvse)} disabled={disabled}>
        {card}
      </PressArea>
    ) : (
      card
    );
  },
);
