/*
 * Builds the yup schema for a new password from the operator's policy, with the same schema object
 * until the policy changes.
 */
import { useMemo } from 'react';
import { string } from 'yup';

import { t } from '@/app/localisation/texts';
import { useSettings } from '@/features/operator_settings/data/useSettings';

import { passwordMessage } from './passwordMessage';

/** The rule for a new password, as the operator's settings want it. */
export const usePasswordRules = () => {
  const policy = useSettings().auth?.passwordPolicy;
  const passwordRules = useMemo(
    () =>
      string()
        .required()
        .test('password-strength', (password, { createError }) => {
          const message = passwordMessage(password, policy, t);
          // Yup takes true as passed, and the created error carries the sentence to the field.
          return message === null || createError({ message });
        }),
    [policy],
  );
  return { passwordRules };
};
