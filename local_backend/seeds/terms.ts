/*
 * Supplies the legal texts that users are asked to accept, each with a version id and links built
 * from it. The version id is the key that ties a text to the recorded answers and to the
 * operator's news settings.
 */
import type { Term } from '@/backend_client';
import { HERE } from '../http/HERE';

const NEWS_VERSION = 31;

/**
 * Puts one number into the id and both links, so they can't drift apart. It is spread first, which
 * lets an entry override `consent_required`.
 */
const document = (version: number) => ({
  version_id: version,
  urls: { en: `${HERE}/documents/terms/${version}/en`, de: `${HERE}/documents/terms/${version}/de` },
  consent_required: true,
});

/** The same in both countries. Users with an account have answered them; see `ANSWERED_TERMS`. */
export const terms = (): Term[] => [
  {
    ...document(11),
    type: 'signup',
    title: 'Terms of Use',
    consent_type: 'explicit',
    consent_request: 'I accept the Terms of Use.',
    is_required: true,
    version_summary: '<p>Section 4 now also covers reservations.</p>',
  },
  {
    ...document(12),
    type: 'signup',
    title: 'Privacy Notice',
    consent_type: 'automatic',
    subtitle: 'How your data is used and for how long it is kept',
  },
  {
    ...document(NEWS_VERSION),
    type: 'marketing',
    title: 'News and Offers',
    consent_type: 'explicit',
    consent_request: 'Send me news and offers by e-mail.',
    is_required: false,
    show_on_signup: true,
  },
  {
    ...document(41),
    type: 'subscription',
    title: 'Subscription Terms',
    consent_type: 'explicit',
    consent_request: 'I accept the Subscription Terms.',
    is_required: true,
  },
  {
    ...document(51),
    type: 'top-up',
    title: 'Balance Terms',
    consent_type: 'explicit',
    consent_request: 'I accept the Balance Terms.',
    is_required: true,
  },
];

/** What the partner network asks before a start at its chargers. */
export const partnerTerms = (): Term[] => [
  {
    ...document(61),
    type: 'signup',
    title: 'Terms of City Parking Network',
    consent_type: 'explicit',
    consent_request: 'I accept the terms of City Parking Network.',
    is_required: true,
  },
];

export const NEWS_TERM = NEWS_VERSION;
/**
 * `false` records that news was declined, which differs from having no entry. Versions 41, 51 and
 * 61 have none, so those terms count as not yet answered.
 */
export const ANSWERED_TERMS = { 11: true, 12: true, [NEWS_VERSION]: false };
