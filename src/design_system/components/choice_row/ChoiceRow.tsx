/*
 * Lays out a control with its optional label as one press target, below an error message if there
 * is one. Checked state and role come from the caller, and a press is only passed on, so nothing
 * here changes by itself. A row lower than 44 gets a touch area that reaches beyond its edges.
 */
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { FieldMessage } from '../field_frame/FieldMessage';
import { Typography } from '../typography/Typography';
import { ChoicePressable } from '../pressable/ChoicePressable';
import { TouchArea } from '../pressable/TouchArea';

/** The props that checkboxes, radio buttons and switches share. */
export interface ChoiceProps extends Omit<ViewProps, 'role' | 'children'> {
  label?: string;
  /** Names a control without a label. */
  accessibilityLabel?: string;
  checked?: boolean;
  disabled?: boolean;
  /** Shown above the control while it is enabled. */
  errorMessage?: string;
  /** Set on the row, which takes the press. */
  testID?: string;
  /**
   * Set on the outer view, which holds the error message as well as the row.
   */
  containerTestID?: string;
}

interface Props extends ChoiceProps {
  role: 'checkbox' | 'radio' | 'switch';
  /** The box, circle or switch before the label. */
  children: ReactNode;
  /**
   * 44 when missing or undefined; a lower value makes the touch area reach beyond the row.
   */
  minHeight?: number;
  onPress?: () => void;
  errorTestID?: string;
}

/**
 * The height that a press can hit at least, however low the row is.
 */
const TOUCH_HEIGHT = 44;

export const ChoiceRow = ({
  role,
  children,
  label,
  checked = false,
  disabled = false,
  errorMessage,
  minHeight = TOUCH_HEIGHT,
  onPress,
  accessibilityLabel,
  testID,
  containerTestID,
  errorTestID,
  ...view
}: Props) => {
  const { theme } = useTheme();
  // Half of the missing height for each side: a row of 32 gives (44 - 32) / 2 = 6, and one of 44
  // or more gives 0.
  const beyondEdge = Math.max(0, (TOUCH_HEIGHT - minHeight) / 2);

  // The remaining view props, `style` among them, go to the outer view and not to the pressable
  // row.
  return (
    <View {...view} testID={containerTestID}>
      {errorMessage && !disabled ? <FieldMessage testID={errorTestID}>{errorMessage}</FieldMessage> : null}
      <ChoicePressable
        role={role}
        accessibilityLabel={accessibilityLabel}
        aria-checked={checked}
        disabled={disabled}
        onPress={onPress}
        hitSlop={beyondEdge}
        style={{ minHeight, flexDirection: 'row', alignItems: 'center' }}
        testID={testID}
      >
        <TouchArea by={beyondEdge} />
        {children}
        {label ? (
          <Typography
            type="controlLarge"
            bold={checked}
            style={{
              flex: 1,
              marginStart: theme.spacingXS,
              color: disabled ? theme.colorTextMuted : theme.colorTextNormal,
            }}
          >
            {label}
          </Typography>
        ) : null}
      </ChoicePressable>
    </View>
  );
};
