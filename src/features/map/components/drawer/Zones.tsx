/*
 * Renders a location's EVSE cards zone by zone, with a heading where a zone has a title or a
 * description. Each EVSE is paired with its running session and scored, and the cards are sorted
 * by that score. As sessions and the active reservation feed the score, the order can change while
 * the list is open. Presses go to useEvsePress, and while that is opening something all cards are
 * disabled.
 */
import { Fragment, type Ref } from 'react';
import { View, type ViewProps } from 'react-native';

import type { EvseDetails, EvseId, LocationDetails } from '@/backend_client';
import { Typography, useTheme } from '@/design_system';
import { useOngoingSessions } from '@/features/active_session/data/ongoing/useOngoingSessions';
import { getRunningSessionByEvse } from '@/features/active_session/data/rules/sessionRules';
import { EVSE } from '@/features/locations/components/evse/EVSE';
import { useActiveReservation } from '@/features/locations/components/reservation/useActiveReservation';
import { getEvseStatusScore } from '@/features/locations/data/evseRules';
import { isTablet } from '@/platform/device/operatingSystem';
import { showAlert } from '@/platform/dialogs/showAlert';

import { InfoButton } from './InfoButton';
import { useEvsePress } from './useEvsePress';

/**
 * Compares digits as numbers, so A2 comes before A10, by the rules of the default locale.
 */
const naturally = new Intl.Collator(undefined, { numeric: true }).compare;

interface Props extends ViewProps {
  location: LocationDetails;
  /** Tells where each EVSE's card is, and with null that it is gone. */
  onCard: (id: EvseId, card: View | null) => void;
  ref?: Ref<View>;
}

/** A location's EVSEs, zone by zone. */
export const Zones = ({ location, onCard, ...view }: Props) => {
  const { theme } = useTheme();
  const { currentData: groups } = useOngoingSessions();
  const activeReservation = useActiveReservation();
  const { press, isOpening } = useEvsePress(location.id);
  // Low scores come first. A tie gives a difference of 0, which falls through to the identifiers.
  // The map makes a new array, so sorting in place leaves the location's own list as it was.
  const inOrder = (evses: EvseDetails[] | undefined) =>
    (evses ?? [])
      .map((evse) => {
        const activeSession = getRunningSessionByEvse(evse, groups);
        return { evse, activeSession, score: getEvseStatusScore(evse, { activeSession, activeReservation }) };
      })
      .sort((one, other) => one.score - other.score || naturally(one.evse.identifier, other.evse.identifier));

  // The caller's view props, its ref included, go to the outer view. The style comes after them
  // and so replaces one from the caller.
  return (
    <View {...view} style={{ gap: theme.spacingS }}>
      {location.zones.map(({ title, description, evses }, index) => (
        <Fragment key={index}>
          {title || description ? (
            <View style={{ flexDirection: 'row', alignItems: 'center' }}>
              <Typography type="h2" style={{ flex: 1 }}>
                {title}
              </Typography>
              {description ? <InfoButton onPress={() => showAlert(title ?? '', description)} /> : null}
            </View>
          ) : null}
          <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacingS }}>
            {inOrder(evses).map(({ evse, activeSession }) => (
              <View key={evse.id} ref={(card) => onCard(evse.id, card)} style={{ width: isTablet ? '48%' : '100%' }}>
                <EVSE
                  evse={evse}
                  activeSessionForEvse={activeSession}
                  showStatus
                  showPricing
                  disabled={isOpening}
                  onPress={press}
                />
              </View>
            ))}
          </View>
        </Fragment>
      ))}
    </View>
  );
};
