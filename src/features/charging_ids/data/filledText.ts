import { string } from 'yup';

import { t } from '@/app/localisation/texts';

/** A required text; blanks alone don't count. The text is sent as it was typed. */
export const filledText = () =>
  string()
    .required()
    .matches(/\S/, () => t('message:error.required'));
