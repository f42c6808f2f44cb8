import { useId } from 'react';

import type { FieldFrameProps } from './FieldFrame';

/** Ties a control to the message below it: `messageId` is for the frame, `described` for the control. */
export const useFieldMessage = ({ error = false, errorMessage }: FieldFrameProps) => {
  const messageId = useId();
  const message = error && errorMessage ? errorMessage : undefined;
  return {
    messageId,
    // Phones don't know the two `aria-` properties.
    described: { 'aria-invalid': error, 'aria-describedby': message && messageId, accessibilityHint: message },
  };
};
