/*
 * Puts a setting's content into a form page and body; other props reach the page.
 */
import type { ComponentProps } from 'react';

import { FormBody } from '@/shared/forms/FormBody';
import { FormPage } from '@/shared/forms/FormPage';

export const SettingsPage = ({ children, ...page }: ComponentProps<typeof FormPage>) => (
  <FormPage {...page}>
    <FormBody>{children}</FormBody>
  </FormPage>
);
