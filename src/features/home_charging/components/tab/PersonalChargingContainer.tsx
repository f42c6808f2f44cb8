import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import type { ChargerId } from '@/backend_client';
import { SCREEN_COLUMN, useTheme } from '@/design_system';
import { UnpaidSessionAlert } from '@/features/active_session/components/banners/UnpaidSessionAlert';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

import { catchUpWithHomeChargers } from '../../data/catchUpWithHomeChargers';
import { selectFocusPersonalChargerId, setFocusPersonalChargerId } from '../../data/personalChargingSlice';
import { usePersonalChargePoints } from '../../data/usePersonalChargePoints';
import { useRereadInSilence } from '../../data/useRereadInSilence';
import { ChargerCarousel } from './ChargerCarousel';
import { PersonalAssetAddStepView } from './PersonalAssetAddStepView';
import { TimezonesSelecterModal } from './TimezonesSelecterModal';
import { useCloseWithCharger } from './useCloseWithCharger';
import { useRemoveWhenSwitchedOff } from './useRemoveWhenSwitchedOff';

export const PersonalChargingContainer = () => {
  const { theme } = useTheme();
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const isInView = useIsFocused();
  const { data: chargers, isLoading, isError, refetch } = usePersonalChargePoints();
  const focusedId = useAppSelector(selectFocusPersonalChargerId);
  const isKnown = focusedId === undefined ? chargers : chargers?.some(({ id }) => id === focusedId);
  // Known chargers stay when reading them fails: a phone often wakes before its network does. Only for a charger that
  // was just added the error shows.
  const hasFailed = isError && !isKnown;
  const find = (id: ChargerId | undefined) => (isInView ? chargers?.find((charger) => charger.id === id) : undefined);
  const focused = find(focusedId);
  // The charger that the row has moved to. It is no longer the focus: the next scan of it has to move the row again.
  const [shownId, setShownId] = useState<ChargerId>();
  const shown = find(shownId);
  const needsTimeZone = shown?.isOwner && !shown.location_id;
  useCloseWithCharger(chargers);
  useRemoveWhenSwitchedOff(chargers);
  useRereadInSilence(chargers, isInView);
  // Reads again when the tab opens, as no event announces a new price. After an error, the user has to retry.
  useFocusCallbacks({ onFocus: () => void (isError || dispatch(catchUpWithHomeChargers())) });
  const finishFocus = () => {
    setShownId(focusedId);
    dispatch(setFocusPersonalChargerId());
  };

  return (
    <View style={{ flex: 1, paddingTop: top }}>
      <ScreenContainerView
        showLoading={isLoading}
        errorComponent={{ show: hasFailed, onErrorRetry: () => void refetch() }}
        style={!hasFailed && { paddingHorizontal: 0, paddingTop: 0, paddingBottom: 0 }}
      >
        {chargers?.length === 0 && <PersonalAssetAddStepView />}
        {chargers && chargers.length > 0 && (
          <ChargerCarousel chargers={chargers} focusedId={focused?.id} onFocusShown={finishFocus} />
        )}
      </ScreenContainerView>
      {!isLoading && (
        <UnpaidSessionAlert style={[SCREEN_COLUMN, { paddingHorizontal: theme.spacingS, paddingVertical: 10 }]} />
      )}
      {needsTimeZone && (
        <TimezonesSelecterModal key={shown.id} personalCharger={shown} onClose={() => setShownId(undefined)} />
      )}
    </View>
  );
};
