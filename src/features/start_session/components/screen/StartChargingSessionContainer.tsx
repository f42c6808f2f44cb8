import { useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import { TariffsApiTag } from '@/app/cache/tags';
import { useAppDispatch } from '@/app/state/hooks';
import { type EvseId, type LocationId, PriceTypeEnum } from '@/backend_client';
import { useTheme } from '@/design_system';
import type { BottomDrawerHandle } from '@/design_system/components/bottom_drawer/BottomDrawer';
import { UserStorage } from '@/features/app_settings/data/UserStorage';
import { LocationTitle } from '@/features/locations/components/location/LocationTitle';
import { useFollowLocation } from '@/features/locations/components/location/useFollowLocation';
import { useLocationDetails } from '@/features/locations/components/location/useLocationDetails';
import { StartSessionTestIds } from '@/features/locations/components/testIds';
import { fetchLocations } from '@/features/locations/data/record/fetchLocations';
import { getEvse } from '@/features/locations/data/record/getEvse';
import { locationsRequest } from '@/features/locations/data/record/locationDetails';
import { outdateLocations } from '@/features/locations/data/record/outdateLocations';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { useReadForPaying } from '@/features/payments/components/pages/useReadForPaying';
import { useSuccessfulTopUpAlert } from '@/features/payments/components/top_up/useSuccessfulTopUpAlert';
import { TariffInfoModal } from '@/features/tariffs/components/section/TariffInfoModal';
import { GenericTOUDrawerContainer } from '@/features/tariffs/components/time_of_use/GenericTOUDrawerContainer';
import { useTariffInfo } from '@/features/tariffs/data/record/useTariffInfo';
import { pushClient } from '@/platform/push_notifications/pushClient';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

import { getOneSignalStartSessionInAppMessage } from '../../data/screen/startRules';
import { StartSections } from './StartSections';

export const StartChargingSessionContainer = ({ locationId, evseId }: { locationId: LocationId; evseId: EvseId }) => {
  const { theme } = useTheme();
  const { locationDetails: location, isLoadingLocationDetails, fetchLocation } = useLocationDetails(locationId);
  const dispatch = useAppDispatch();
  const evse = getEvse(evseId, location?.zones);
  const { tariff } = useTariffInfo(evse?.tariffId);
  const scrollView = useRef<ScrollView>(null);
  const drawer = useRef<BottomDrawerHandle>(null);
  const [isInfoShown, setInfoShown] = useState(false);
  const hasDrawer =
    tariff?.priceType === PriceTypeEnum.PricingBasedTimeOfUsage && Boolean(tariff.pricingBasedTouPeriods);
  useFollowLocation(location);
  useFocusCallbacks({ onFocus: () => dispatch(outdateLocations(locationId)) });
  useReadForPaying(...Object.values(TariffsApiTag));
  useSuccessfulTopUpAlert();

  const settings = useSettings().oneSignal;
  useEffect(() => {
    const message = getOneSignalStartSessionInAppMessage(
      evse,
      settings,
      UserStorage.getUserShouldSeeOneSignalMessages(),
    );
    if (message) pushClient.addTrigger(message.triggerKey, message.triggerValue);
  }, [evse, settings]);

  // If the known location lacks this EVSE, it may be out of date.
  const retry = () => (location ? void dispatch(fetchLocations(locationsRequest([locationId]))) : fetchLocation());

  return (
    <>
      <ScreenContainerScrollView
        ref={scrollView}
        skeletonLoaderType="StartChargingSession"
        showLoading={isLoadingLocationDetails}
        errorComponent={{ show: !evse, onErrorRetry: retry }}
        onBlur={() => drawer.current?.close()}
        style={{ gap: theme.spacingS }}
      >
        {location && evse && (
          <>
            <LocationTitle
              location={location}
              testID={StartSessionTestIds.ChargePointName}
              style={{ marginBottom: 0 }}
            />
            <StartSections
              {...{ locationId, evse, tariff, scrollView }}
              onShowTariffInfo={() => setInfoShown(true)}
              onShowPriceDetails={hasDrawer ? () => drawer.current?.open() : undefined}
            />
          </>
        )}
      </ScreenContainerScrollView>
      {hasDrawer && <GenericTOUDrawerContainer ref={drawer} tariff={tariff} />}
      <TariffInfoModal isVisible={isInfoShown} evseTariffId={tariff?.id} onClose={() => setInfoShown(false)} />
    </>
  );
};
