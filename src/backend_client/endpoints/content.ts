import type { EmbeddedWebAppTriggerQuerySchema } from '../enumerations';
import type { EmbeddedApp, OperatorContent, Term, TermConsentMap } from '../records/content';
import type { Html } from '../records/forms';
import { endpoint, type OfCountry } from './endpoint';

export const terms = {
  createTermConsent: endpoint<{ payload: { terms: TermConsentMap } }, void>('POST /app/terms/consent', {
    argument: 'optional',
  }),
};

export const content = {
  getContent: endpoint<OfCountry, OperatorContent>('GET /app/content', {
    query: ['operatorCountry'],
    argument: 'optional',
  }),
  getContentTerms: endpoint<OfCountry, Term[]>('GET /app/content/terms', { query: ['operatorCountry'] }),
  getContentHelpCenter: endpoint<OfCountry, OperatorContent['helpCenter']>('GET /app/content/help-center', {
    query: ['operatorCountry'],
  }),
  getContentFaq: endpoint<OfCountry, OperatorContent['faq']>('GET /app/content/faq', { query: ['operatorCountry'] }),
  getTerms: endpoint<OfCountry, Term[]>('GET /app/terms', { query: ['operatorCountry'], argument: 'optional' }),
  createTermConsent: terms.createTermConsent,
  createTermConsentWithVersionId: endpoint<{ version_id: number }, void>('POST /app/terms/consent/{version_id}'),
};

export const embeddedWebApps = {
  getEmbeddedUrls: endpoint<OfCountry, EmbeddedApp[]>('GET /app/embedded-urls', { query: ['operatorCountry'] }),
  getEmbeddedUrlTrigger: endpoint<
    {
      id: string;
      appVersion?: string;
      type?: EmbeddedWebAppTriggerQuerySchema;
      parameters?: Record<string, unknown>;
    },
    Html
  >('GET /app/embedded-urls/{id}/trigger', { query: ['appVersion', 'type', 'parameters'] }),
};
