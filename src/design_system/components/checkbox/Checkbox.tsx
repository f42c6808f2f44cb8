/*
 * Shows a tick box in a ChoiceRow and reports the value that a press asks for. It keeps no state:
 * the box changes only when the caller passes a new `checked`.
 */
import { View } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { ChoiceRow, type ChoiceProps } from '../choice_row/ChoiceRow';
import { Icon } from '../icon/Icon';

const CheckboxTestIds = Object.freeze({ Error: 'Tiny.Error', Checked: 'Checkbox.Checked' } as const);

interface Props extends ChoiceProps {
  /**
   * Gets the opposite of the current `checked`.
   */
  onPress?: (checked: boolean) => void;
  /** As high as the content, also with a label. */
  autoHeight?: boolean;
}

/**
 * With a label, `minHeight` is undefined and ChoiceRow's default of 44 applies. Without one, or
 * with `autoHeight`, it is 32, and ChoiceRow extends the touch area by 6 to make up for it.
 */
export const Checkbox = ({ checked = false, disabled = false, onPress, autoHeight = false, ...row }: Props) => {
  const { theme } = useTheme();
  // Applies to an enabled box; `disabled` takes precedence at the icon.
  const boxColor = checked ? theme.colorPrimary : theme.colorTextNormal;

  return (
    <ChoiceRow
      {...row}
      role="checkbox"
      checked={checked}
      disabled={disabled}
      onPress={() => onPress?.(!checked)}
      minHeight={row.label && !autoHeight ? undefined : 32}
      errorTestID={CheckboxTestIds.Error}
    >
      <View>
        {checked && (
          // The tick is a hole in the glyph, through which this view shows.
          <View
            style={{
              position: 'absolute',
              top: 8,
              start: 8,
              width: 16,
              height: 16,
              backgroundColor: theme.colorTextOnPrimary,
            }}
            testID={CheckboxTestIds.Checked}
          />
        )}
        <Icon size="M" icon={checked ? 'check-square-fill' : 'square'} iconColor={disabled ? theme.color3 : boxColor} />
      </View>
    </ChoiceRow>
  );
};
