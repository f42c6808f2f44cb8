import { boolean, object, type ObjectSchema } from 'yup';

import { type GlobalSettings, type Term, type TermConsentMap, TermConsentType } from '@/backend_client';

/** The form's boxes, one for each term, named by its version: "terms-12". */
export type TermsFormValues = Record<string, boolean | null | undefined>;

const PREFIX = 'terms-';

export const termFieldName = ({ version_id }: Pick<Term, 'version_id'>): string => `${PREFIX}${version_id}`;

const forEachTerm = <Value>(terms: readonly Term[], valueOf: (term: Term) => Value): Record<string, Value> =>
  Object.fromEntries(terms.map((term) => [termFieldName(term), valueOf(term)]));

/** Kinds of consent that the app doesn't know have a box too: without one nobody could agree. */
export const hasBox = ({ consent_type }: Pick<Term, 'consent_type'>): boolean =>
  consent_type !== TermConsentType.Automatic;

const mustBeTicked = (term: Term): boolean => hasBox(term) && Boolean(term.is_required);

export const termsFormSchema = (terms: readonly Term[]): ObjectSchema<TermsFormValues> =>
  object(forEachTerm(terms, (term) => (mustBeTicked(term) ? boolean().required().isTrue() : boolean())));

type NewsChoice = NonNullable<GlobalSettings['features']>['userSettings'];

/** Terms without a box count as ticked. The term about news starts as the user has chosen in the settings. */
export const termsFormDefaults = (terms: readonly Term[], news: NewsChoice): Record<string, boolean> =>
  forEachTerm(terms, (term) =>
    news?.newsAndPromoVersionId === term.version_id
      ? Boolean(news.isReceiveNewsAndPromoEnabled)
      : !hasBox(term) || Boolean(term.is_checked_by_default),
  );

/** The answers as the backend takes them; other fields of the form are left out. */
export const prepareTermsFormForApi = (values: TermsFormValues): TermConsentMap =>
  Object.fromEntries(
    Object.entries(values)
      .filter(([name]) => name.startsWith(PREFIX))
      .map(([name, value]) => [name.slice(PREFIX.length), value ?? false]),
  );
