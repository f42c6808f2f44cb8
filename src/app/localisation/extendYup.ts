import { addMethod, setLocale, string } from 'yup';

import { t } from './texts';

declare module 'yup' {
  // The type parameters must be those of the class.
  interface StringSchema<TType, TContext, TDefault, TFlags> {
    /** A phone number as it is dialled from abroad, or nothing. */
    phone(): StringSchema<TType, TContext, TDefault, TFlags>;
  }
}

/** Messages are looked up when a check fails, so that they follow the language. */
export const extendYup = (): void => {
  const required = () => t('message:error.required');
  setLocale({
    mixed: { required },
    boolean: { isValue: required },
    string: { email: () => t('message:error.email') },
  });

  addMethod(string, 'phone', function phone() {
    return this.test('phone', async (value, { createError }) => {
      if (!value) return true;
      // The tables of all countries' numbers are large.
      const { examplePhoneNumber } = await import('./examplePhoneNumber');
      const format = examplePhoneNumber(value);
      if (format === null) return true;
      return createError({ path: 'phone', message: t('message:validation_error.phone', { format: format || '...?' }) });
    });
  });
};
