import type { ComponentProps } from 'react';

import type { Term } from '@/backend_client';
import { HtmlRenderer } from '@/shared/web_pages/HtmlRenderer';

import { AdHocTermsForm } from '../terms_consent/AdHocTermsForm';

const summaryOfChanges = ({ version_summary }: Term) =>
  version_summary ? <HtmlRenderer htmlSource={version_summary} disableNestedScrolling /> : null;

/** Terms, each below a summary of what has changed in it. */
export const TermsForm = (props: ComponentProps<typeof AdHocTermsForm>) => (
  <AdHocTermsForm {...props} submitText="terms-change:continue" headerSlot={summaryOfChanges} />
);
