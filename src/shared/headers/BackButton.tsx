import type { ComponentProps } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { ButtonIcon } from '@/design_system';
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

interface Props {
  icon?: ComponentProps<typeof ButtonIcon>['icon'];
  testID?: string;
  onPress: () => void;
}

/** The way out of a screen: an arrow leads back, a cross closes. */
export const BackButton = ({ icon = isRTLEnabled() ? 'arrow-right' : 'arrow-left', testID, onPress }: Props) => {
  const { t } = useTranslation();
  return (
    <ButtonIcon
      icon={icon}
      accessibilityLabel={t(icon === 'x' ? 'common:close' : 'message:back')}
      testID={testID}
      onPress={() => onPress()}
    />
  );
};
