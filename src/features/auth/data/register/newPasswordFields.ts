import type { StringSchema } from 'yup';

import { t } from '@/app/localisation/texts';

/** The two fields of a form in which a new password is typed twice. */
export const newPasswordFields = (passwordRules: StringSchema<string>) => ({
  password: passwordRules,
  confirmedPassword: passwordRules.test(
    'same-password',
    () => t('password:password_not_match'),
    (repeated, { parent }) => repeated === (parent as { password?: string }).password,
  ),
});
