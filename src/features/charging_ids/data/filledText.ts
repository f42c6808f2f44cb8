import { string } from 'yup';

import { t } from '@/app/localisation/texts';

/** Required, and blanks alone are no answer. It is sent as it was typed. */
export const filledText = () =>
  string()
    .required()
    .matches(/\S/, () => t('message:error.required'));
