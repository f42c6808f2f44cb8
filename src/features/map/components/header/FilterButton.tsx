import { Keyboard, View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { ButtonIcon, useTheme } from '@/design_system';

import { MapDrawerHeaderTestIds } from '@/shared/screen_container/testIds';

interface Props {
  /** A dot tells that not all chargers are on the map. */
  isFiltering: boolean;
  onPress: () => void;
}

export const FilterButton = ({ isFiltering, onPress }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const open = () => {
    onPress();
    Keyboard.dismiss();
  };
  return (
    <View>
      <ButtonIcon
        icon="funnel"
        accessibilityLabel={t('filters:apply')}
        aria-pressed={isFiltering}
        testID={MapDrawerHeaderTestIds.OpenFiltersDrawerButton}
        onPress={open}
      />
      {isFiltering && (
        <View
          style={{
            position: 'absolute',
            top: -4,
            end: -4,
            width: 12,
            height: 12,
            borderRadius: 12,
            borderWidth: 2,
            borderColor: theme.color1,
            backgroundColor: theme.colorPrimary,
            pointerEvents: 'none',
          }}
        />
      )}
    </View>
  );
};
