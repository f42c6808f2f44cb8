/*
 * Draws one option of the open list as a radio row and hands the whole item back when it is
 * pressed. The row keeps no state of its own: the list tells it whether it is chosen and whether
 * the arrow keys stand on it. Its height is the theme's `componentSizeL`, the same number from
 * which PickerList computes row offsets, so both have to change together.
 */
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { Icon } from '../icon/Icon';
import { ChoicePressable } from '../pressable/ChoicePressable';
import { PickerText } from './PickerText';
import type { PickerDirection } from './placePicker';
import type { SelectItem, SelectValue } from './SelectItem';

interface Props<Value extends SelectValue> {
  item: SelectItem<Value>;
  isChosen: boolean;
  /** The arrow keys have moved to this item. */
  isCurrent: boolean;
  direction: PickerDirection;
  onItemPress: (item: SelectItem<Value>) => void;
}

export const PickerItem = <Value extends SelectValue>({
  item,
  isChosen,
  isCurrent,
  direction,
  onItemPress,
}: Props<Value>) => {
  const { theme } = useTheme();
  const row = useRef<View>(null);
  // Runs once the row is mounted, so a row that is drawn only after the list has scrolled to it
  // still takes the focus. A row that stays current does not grab it again on later renders.
  useEffect(() => {
    if (isCurrent) row.current?.focus();
  }, [isCurrent]);

  return (
    <ChoicePressable
      ref={row}
      role="radio"
      aria-checked={isChosen}
      onPress={() => onItemPress(item)}
      testID={item.testID}
      style={({ pressed }) => ({
        height: theme.componentSizeL,
        paddingHorizontal: 7,
        flexDirection: 'row',
        alignItems: 'center',
        borderColor: theme.color3,
        [direction === 'bottom' ? 'borderBottomWidth' : 'borderTopWidth']: 1,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <PickerText icon={item.icon} bold={isChosen}>
        {String(item.label)}
      </PickerText>
      {isChosen && <Icon icon="check" style={{ marginStart: theme.spacingXS }} />}
    </ChoicePressable>
  );
};
