import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { PersonalChargePointShare } from '@/backend_client';
import { ButtonIcon, Icon, legibleOn, Typography, useTheme } from '@/design_system';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';
import { PressArea } from '@/shared/press_area/PressArea';

interface Props {
  share: PersonalChargePointShare;
  onAccept: () => void;
  onRemove: () => void;
}

export const PersonalChargingSharedAccessItem = ({
  share: { userName, isPending, sharedOn },
  onAccept,
  onRemove,
}: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const Card = isPending ? PressArea : View;
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: theme.spacingXS }}>
      <Card
        {...(isPending && { onPress: onAccept })}
        style={{
          flex: 1,
          flexDirection: 'row',
          alignItems: 'center',
          padding: theme.spacingS,
          borderRadius: theme.roundnessBorderRadius,
          backgroundColor: theme.color1,
        }}
      >
        <View style={{ flex: 1, gap: theme.spacingXXS }}>
          <Typography type="h2">{userName}</Typography>
          <Typography type="bodySmall">
            {`${t('personalAssets:sharing.status')}: `}
            <Typography
              type="bodySmall"
              bold
              style={{ color: legibleOn(theme.color1, isPending ? theme.colorWarning : theme.colorSuccess) }}
            >
              {t(`personalAssets:sharing.${isPending ? 'pending' : 'approved'}-status`)}
            </Typography>
          </Typography>
          {/* The backend words the date, so it keeps its own direction. */}
          {sharedOn ? (
            <Typography type="bodySmall">{`${t('personalAssets:sharing.shared')}: \u2068${sharedOn}\u2069`}</Typography>
          ) : null}
        </View>
        {isPending && <Icon icon={rtlChevronIcon} size="M" />}
      </Card>
      <ButtonIcon
        icon="trash"
        size="L"
        accessibilityLabel={`${t('personalAssets:sharing.remove-access-modal.remove-button')}: ${userName}`}
        onPress={onRemove}
      />
    </View>
  );
};
