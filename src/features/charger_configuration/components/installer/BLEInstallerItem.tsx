import { Image, Pressable, View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { type InstallerChargePoint, PersonalChargePointStatusEnum } from '@/backend_client';
import { Connector, homeChargerPicture, Icon, Item, ItemsGroup, Typography, useTheme } from '@/design_system';
import { faceStyle } from '@/design_system/components/typography/faceStyle';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

const PHOTO = 70;

export const BLEInstallerItem = ({ item: { id, name, photo, status, evses } }: { item: InstallerChargePoint }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const { formatPower } = useNumberFormatters();
  const isOnline = status === PersonalChargePointStatusEnum.Available || status === PersonalChargePointStatusEnum.Fault;
  const accent = isOnline ? theme.colorPrimary : theme.colorTextMuted;
  const evse = evses?.[0];
  const connector = evse?.connectors?.[0];
  const row = { flexDirection: 'row', alignItems: 'center' } as const;

  return (
    <Pressable
      role="button"
      onPress={() => navigation.navigate('BLEInstallerVerifyPin', { personalAssetId: id, personalAssetName: name })}
    >
      <ItemsGroup rowGap={2}>
        <View style={[row, { gap: theme.spacingS, padding: theme.spacingS, backgroundColor: theme.color1 }]}>
          <Image
            source={homeChargerPicture(photo)}
            style={{ width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2, borderWidth: 2, borderColor: accent }}
          />
          <View style={{ flex: 1 }}>
            <Typography type="h2" bold>
              {name}
            </Typography>
            {connector && (
              <View style={[row, { gap: theme.spacingXS }]}>
                <Connector variant={connector.icon} size="L" />
                <Typography>{connector.name}</Typography>
              </View>
            )}
          </View>
        </View>
        {evse && (
          <Item
            sharpBorder
            leftElement={<Icon icon="lightning" />}
            title={`${formatPower(evse.maxPower ?? 0)} ${evse.currentType?.toUpperCase() ?? ''}`}
            titleStyle={faceStyle(theme.fonts.fontFamilyBold)}
            rightElement={<Typography>{`ID: ${evse.identifier}`}</Typography>}
          />
        )}
        <Item
          sharpBorder
          leftElement={<Icon icon={isOnline ? 'check-circle' : 'minus-circle'} iconColor={accent} />}
          title={t('ble-installer:main.status')}
          rightElement={
            <Typography bold style={{ color: accent }}>
              {t(isOnline ? 'ble-installer:main.online' : 'ble-installer:main.offline')}
            </Typography>
          }
        />
      </ItemsGroup>
    </Pressable>
  );
};
