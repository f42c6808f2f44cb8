import type { EmbeddedWebAppNavigationType, EmbeddedWebAppTrigger, TermConsentType, TermType } from '../enumerations';
import type { Address, Html, LanguageTag, Texts } from './forms';

export type TermConsentMap = Record<string, boolean>; // version_id → accepted

/** One version of a document. */
export interface Term {
  version_id: number;
  type: TermType;
  title: string;
  subtitle?: string | null;
  consent_type: TermConsentType; // "explicit": a box to tick
  consent_request?: string; // its label
  is_required?: boolean; // it must be ticked
  is_checked_by_default?: boolean;
  consent_required: boolean; // this user has yet to answer; "signup" and "marketing" then come before anything else
  show_on_signup?: boolean; // "marketing": also shown at sign-up
  version_summary?: Html | null; // what changed
  urls: Partial<Record<LanguageTag, Address>>; // the document, HTML; a missing language shows "not available"
}

export interface OperatorContent {
  customMenuItems?: { id: number; text?: string; url?: Address }[]; // drawer
  helpCenter?: { phone?: string; email?: string }; // {} and no faq: no help tab
  faq?: { title: string; text?: Html }[];
}

export interface EmbeddedApp {
  id: number;
  trigger?: EmbeddedWebAppTrigger | null; // null: opened only by links to its url
  url: Address; // base address of its page; matched by links, one trailing "/" ignored
  closeUrl?: Address | null;
  backUrl?: Address | null; // reaching exactly this address ends it
  navigationType?: EmbeddedWebAppNavigationType; // button that leaves it
  buttonLabel?: Texts; // on_evse_custom_button: required, or no button; on_subscription_cancel: in place of "cancel"
  userGroupIds?: number[];
  subscriptionPlanIds?: number[]; // only for these; [] or absent: for all
}
