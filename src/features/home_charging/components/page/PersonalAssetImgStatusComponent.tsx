import { useTranslation } from '@/app/localisation/useTranslation';
import type { PersonalChargePoint } from '@/backend_client';
import { HomeCharger, homeChargerPicture } from '@/design_system';

import { isCurrentlyUpdating } from '../../data/firmware/firmwareRules';
import { lacksOwnersSubscription } from '../../data/page/pageBlocks';
import {
  getHomeChargerStatusTitle,
  getHomeChargerStatusType,
  getImageInfoText,
  shouldHomeChargerPulse,
} from '../../data/page/statusTile';
import { useChargerNoticeInfo } from './useChargerNoticeInfo';
import { useTapToStart } from './useTapToStart';

interface Props {
  charger: PersonalChargePoint;
  isRebooting: boolean;
  shouldShowSubscriptionOwnerInfo: boolean;
}

/** The charger's picture with its state. A tap on it starts a session if the charger waits for one. */
export const PersonalAssetImgStatusComponent = ({ charger, isRebooting, shouldShowSubscriptionOwnerInfo }: Props) => {
  const { t } = useTranslation();
  const [evse] = charger.evses;
  const { start, isStarting } = useTapToStart(evse);
  const notice = useChargerNoticeInfo({
    shouldShowSubscriptionOwnerInfo,
    shouldShowSubscriptionMemberInfo: lacksOwnersSubscription(charger),
  });
  const isFirmwareCurrentlyUpdating = isCurrentlyUpdating(charger);
  const state = {
    status: evse?.status,
    isRebooting,
    isFirmwareCurrentlyUpdating,
    memberName: evse?.session?.memberName,
  };
  const showAuthOverlay = evse?.status === 'preparing' && charger.requires_authorization;
  const startIfAsked = showAuthOverlay ? start : undefined;

  return (
    <HomeCharger
      type={getHomeChargerStatusType(state)}
      label={getHomeChargerStatusTitle(state, t)}
      image={homeChargerPicture(charger.photo)}
      infoText={getImageInfoText(notice, showAuthOverlay, t)}
      shouldPulse={shouldHomeChargerPulse(evse?.status, isFirmwareCurrentlyUpdating)}
      onPress={notice ? notice.onPress : startIfAsked}
      onPressLoading={isStarting}
    />
  );
};
