import { useTranslation } from '@/app/localisation/useTranslation';
import { Icon, Item, useTheme } from '@/design_system';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import type { Position } from '@/platform/geolocation/types';
import { ChevronLink } from '@/shared/chevron/ChevronLink';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

import { calculateDistance, formatDistance } from '../../data/distances';
import { useNavigationPopup } from './useNavigationPopup';

interface Props {
  position: Position | undefined;
  userPosition: Position | undefined;
}

/** How far a location is, and the way to it in a maps app. */
export const LocationDistance = ({ position, userPosition }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { defaultUnits } = useSettings();
  const { formatNumber } = useNumberFormatters();
  const { popup, openNavigation } = useNavigationPopup(position);
  return (
    <>
      <Item
        sharpBorder
        title={
          position && userPosition
            ? formatDistance(calculateDistance(userPosition, position, defaultUnits), defaultUnits, formatNumber)
            : ''
        }
        leftElement={<Icon icon="path" size="M" iconColor={theme.colorSuccess} />}
        rightElement={
          position && <ChevronLink size="M" title={t('location:start_navigation')} onPress={openNavigation} />
        }
      />
      {popup}
    </>
  );
};
