import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { Typography } from '../typography/Typography';
import { FieldMessage } from './FieldMessage';

/** The props of the frame that every field has: its label, its message and the like. */
export interface FieldFrameProps {
  label?: string;
  disabled?: boolean;
  error?: boolean;
  /** Shown below the field while `error` is set. */
  errorMessage?: string;
}

interface Props extends FieldFrameProps, ViewProps {
  labelIndent: number;
  messageId?: string;
  ref?: Ref<View>;
}

export const FieldFrame = ({
  label,
  disabled,
  error,
  errorMessage,
  labelIndent,
  messageId,
  children,
  ...view
}: Props) => {
  const { theme } = useTheme();
  return (
    <View {...view}>
      {label ? (
        <Typography
          type="bodySmall"
          style={{
            marginStart: labelIndent,
            marginBottom: 2,
            color: disabled ? theme.colorTextMuted : theme.colorTextNormal,
          }}
        >
          {label}
        </Typography>
      ) : null}
      {children}
      {error && errorMessage ? (
        <FieldMessage style={{ marginTop: 2 }} id={messageId}>
          {errorMessage}
        </FieldMessage>
      ) : null}
    </View>
  );
};
