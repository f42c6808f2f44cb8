import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { ChargingSession, LocationId } from '@/backend_client';
import { Icon, Item, useTheme } from '@/design_system';
import { getEvse } from '@/features/locations/data/record/getEvse';
import { getLocationDetailsForPin } from '@/features/locations/data/record/locationDetails';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { useOngoingSessions } from '../../data/ongoing/useOngoingSessions';
import { isSessionOver } from '../../data/ongoing/sessionStage';
import { OngoingSessionCard } from './OngoingSessionCard';
import { useFetchLocationsForOngoingSessions } from './useFetchLocationsForOngoingSessions';

/** The list of the user's sessions by location, for users with several. */
export const OngoingSessionsContainer = () => {
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const { currentData: groups } = useOngoingSessions();
  // When all have ended unheard, the page of a single session leads on: to the summary of the latest, or to the map.
  const isEmpty = useIsFocused() && groups?.length === 0;
  useEffect(() => {
    if (isEmpty) navigation.replace('ActiveSession');
  }, [isEmpty, navigation]);
  const locations = useFetchLocationsForOngoingSessions(groups);

  const open = (session: ChargingSession, locationId: LocationId) =>
    isSessionOver(session)
      ? navigation.navigate('SessionSummary', { sessionId: session.id, originScreen: 'ActiveSession' })
      : navigation.navigate('ActiveSession', { evseId: session.evseId, locationId });

  return (
    <ScreenContainerScrollView style={{ gap: theme.spacingM }}>
      {groups?.map(({ locationId, sessions }) => {
        const location = getLocationDetailsForPin(locationId, locations);
        return (
          <View key={locationId} style={{ gap: theme.spacingXS }}>
            <Item size="L" title={location?.name} leftElement={<Icon icon="map-pin" size="M" />} />
            {sessions.map((session) => (
              <OngoingSessionCard
                key={session.id}
                session={session}
                evse={getEvse(session.evseId, location?.zones)}
                onPress={() => open(session, locationId)}
              />
            ))}
          </View>
        );
      })}
    </ScreenContainerScrollView>
  );
};
