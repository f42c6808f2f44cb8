import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargingSession, EvseDetails } from '@/backend_client';
import { Connector, Item, ItemsGroup, legibleOn, Separator, Typography, useTheme } from '@/design_system';
import type { TableListEntry } from '@/design_system/components/table_list/TableList';
import { formatPower } from '@/features/locations/data/evseTexts';
import { isTablet } from '@/platform/device/operatingSystem';
import { PressArea } from '@/shared/press_area/PressArea';

import { SessionStatistics } from '../statistics/SessionStatistics';
import { getLabelDataForOngoingSession } from './getLabelDataForOngoingSession';

interface Props {
  session: ChargingSession;
  evse: EvseDetails | undefined;
  onPress: () => void;
}

export const OngoingSessionCard = ({ session, evse, onPress }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const connector = evse?.connectors[0];
  const { text, color, backgroundColor } = getLabelDataForOngoingSession(session, theme, t);
  const patch = {
    backgroundColor,
    paddingHorizontal: theme.spacingXS,
    paddingVertical: theme.spacingXXS,
    borderRadius: theme.roundnessBorderRadius,
  };
  const status: TableListEntry = {
    header: t('session:summary.state-periods.status'),
    style: { alignItems: isTablet ? 'flex-start' : 'center' },
    text: (
      <View style={patch}>
        <Typography type="controlSmall" bold style={{ color: legibleOn(backgroundColor, color) }}>
          {text}
        </Typography>
      </View>
    ),
  };

  return (
    <PressArea onPress={onPress}>
      <ItemsGroup>
        <Item
          size="M"
          sharpBorder
          title={evse?.maxPower && evse.currentType ? formatPower(evse.maxPower, evse.currentType) : ''}
          description={connector?.name}
          leftElement={connector && <Connector size="L" variant={connector.icon} />}
          rightElement={
            evse && (
              <Typography type="bodySmall" bold textAlign="right">
                {[evse.label, `ID: ${evse.identifier}`].filter(Boolean).join('\n')}
              </Typography>
            )
          }
        />
        <Separator />
        <SessionStatistics
          activeSession={session}
          customTableRows={[status]}
          style={{ borderRadius: 0, backgroundColor: theme.color1 }}
        />
      </ItemsGroup>
    </PressArea>
  );
};
