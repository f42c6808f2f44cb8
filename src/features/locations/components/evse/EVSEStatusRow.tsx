import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargingSession, EvseDetails } from '@/backend_client';
import { Icon, Item, legibleOn, Typography, useTheme } from '@/design_system';
import { faceStyle } from '@/design_system/components/typography/faceStyle';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';

import { evseStatusOf, type EvseStatusStyles } from '../../data/evseStatusOf';
import { useActiveReservation } from '../reservation/useActiveReservation';
import { useEVSEPrice } from './useEVSEPrice';

const LOOKS = {
  available: { color: 'colorSuccess', icon: 'check-circle' },
  inUse: { color: 'colorDanger', icon: 'x-circle' },
  unknown: { color: 'colorTextMuted', icon: 'x-circle' },
} as const satisfies Record<EvseStatusStyles, unknown>;

interface Props {
  evse: EvseDetails;
  activeSession: ChargingSession | undefined;
  showPricing: boolean;
}

export const EVSEStatusRow = ({ evse, activeSession, showPricing }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const [label, style] = evseStatusOf(evse, { activeSession, activeReservation: useActiveReservation() });
  const price = useEVSEPrice(evse.tariffId);
  const color = legibleOn(theme.color1, theme[LOOKS[style].color]);
  return (
    <Item
      sharpBorder
      leftElement={<Icon icon={LOOKS[style].icon} size="M" iconColor={color} />}
      title={t(label)}
      titleStyle={[faceStyle(theme.fonts.fontFamilyBold), { color }]}
      rightElement={
        showPricing && (
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: theme.spacingXS }}>
            <Typography bold textAlign="right" style={{ flexShrink: 1 }}>
              {price}
            </Typography>
            <Icon icon={rtlChevronIcon} />
          </View>
        )
      }
    />
  );
};
