/*
 * Describes the requests for an operator's texts, terms and embedded web apps, as rows that are
 * data only. Most of them can name a country in the query.
 */
import type { EmbeddedWebAppTriggerQuerySchema } from '../enumerations';
import type { EmbeddedApp, OperatorContent, Term, TermConsentMap } from '../records/content';
import type { Html } from '../records/forms';
import { anything, list, possiblyEmpty, record } from '../shapes/Shape';
import * as shapes from '../shapes/shapes';
import { endpoint, type OfCountry } from './endpoint';

export const terms = {
  createTermConsent: endpoint<{ payload: { terms: TermConsentMap } }, void>('POST /app/terms/consent', anything, {
    argument: 'optional',
  }),
};

/**
 * An absent `operatorCountry` is left out of the query, while an empty one is sent as
 * "operatorCountry=". Rows without `argument: 'optional'` need an argument, if only an empty
 * object. `createTermConsent` is the same row as in `terms`, so a change there applies to both.
 */
export const content = {
  getContent: endpoint<OfCountry, OperatorContent>('GET /app/content', shapes.content, {
    query: ['operatorCountry'],
    argument: 'optional',
  }),
  getContentTerms: endpoint<OfCountry, Term[]>('GET /app/content/terms', list(shapes.term), {
    query: ['operatorCountry'],
  }),
  getContentHelpCenter: endpoint<OfCountry, OperatorContent['helpCenter']>(
    'GET /app/content/help-center',
    possiblyEmpty(record()),
    {
      query: ['operatorCountry'],
    },
  ),
  getContentFaq: endpoint<OfCountry, OperatorContent['faq']>('GET /app/content/faq', anything, {
    query: ['operatorCountry'],
  }),
  getTerms: endpoint<OfCountry, Term[]>('GET /app/terms', list(shapes.term), {
    query: ['operatorCountry'],
    argument: 'optional',
  }),
  createTermConsent: terms.createTermConsent,
  createTermConsentWithVersionId: endpoint<{ version_id: number }, void>(
    'POST /app/terms/consent/{version_id}',
    anything,
  ),
};

export const embeddedWebApps = {
  getEmbeddedUrls: endpoint<OfCountry, EmbeddedApp[]>('GET /app/embedded-urls', list(shapes.embeddedApp), {
    query: ['operatorCountry'],
  }),
  getEmbeddedUrlTrigger: endpoint<
    {
      /**
       * Fills `{id}` in the path; the members below travel in the query.
       */
      id: string;
      appVersion?: string;
      type?: EmbeddedWebAppTriggerQuerySchema;
      /**
       * Sent as JSON text in a single query member: `{ evseId: 1 }` becomes
       * "parameters=%7B%22evseId%22:1%7D".
       */
      parameters?: Record<string, unknown>;
    },
    Html
  >('GET /app/embedded-urls/{id}/trigger', anything, { query: ['appVersion', 'type', 'parameters'] }),
};
