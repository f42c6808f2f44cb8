/*
 * Decides which backend reads the present situation calls for. A fixed table pairs each endpoint
 * with a condition, and selectOpenReads runs that table against the result of
 * selectStartUpSituation, keeping the entries that yield a question. An entry's code and waitsOnce
 * travel along unchanged, so whoever carries out the reads still knows what a failure means and
 * whether a repeat may hold up the start. Some conditions rest on answers to other reads, so the
 * list can change while the start is under way.
 */
import { createSelector } from '@reduxjs/toolkit';

import { DevEndpointsService } from '@/app/backend/DevEndpointsService';
import { DevEndpointsStorage } from '@/app/backend/DevEndpointsStorage';
import { DevEndpoints } from '@/app/developer_server/DevEndpoints';
import { upgradeCheckParameters } from '@/app/upgrade/upgradeCheck';
import { UpgradeEndpoints } from '@/app/upgrade/UpgradeEndpoints';
import { SessionEndpoints } from '@/features/active_session/data/SessionEndpoints';
import { TermsEndpoints } from '@/features/auth/data/terms/TermsEndpoints';
import { EmbeddedWebAppEndpoints } from '@/features/embedded_web_apps/data/EmbeddedWebAppEndpoints';
import { PersonalChargingEndpoints } from '@/features/home_charging/data/PersonalChargingEndpoints';
import { ContentEndpoints } from '@/features/operator_country/data/ContentEndpoints';
import { OperatorSetupEndpoints } from '@/features/operator_country/data/OperatorSetupEndpoints';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';
import { PaymentsEndpoints } from '@/features/payments/data/methods/PaymentsEndpoints';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';

import { BootstrapErrorCode } from './BootstrapErrorCode';
import { type CacheQuestion, question } from './CacheQuestion';
import { selectStartUpSituation, type StartUpSituation } from './startUpSituation';

const { operatorSetup } = OperatorSetupEndpoints.endpoints;
const { upgradeCheck } = UpgradeEndpoints.endpoints;
const { getTerms } = TermsEndpoints.endpoints;
const { getLocalization, getSettings, getLoginAndSignupSettings, getPaymentSettings } = SettingsEndpoints.endpoints;
const { getProfile, getProfileFields } = ProfileEndpoints.endpoints;
const { getContent } = ContentEndpoints.endpoints;
const { getDeploys } = DevEndpoints.endpoints;
const { getPaymentMethods } = PaymentsEndpoints.endpoints;
const { getPersonalChargePoints } = PersonalChargingEndpoints.endpoints;
const { getEmbeddedApps } = EmbeddedWebAppEndpoints.endpoints;
const { getOngoingSessions, getIdleFeeEligibleSession, getSessionUnpaid } = SessionEndpoints.endpoints;

/**
 * Guests count as users here; with neither flag set, the profile, its fields and the ongoing
 * sessions drop out of the list.
 */
const hasUser = ({ isSignedIn, isGuest }: StartUpSituation) => isSignedIn || isGuest;

interface StartUpRead {
  /** Nothing where the situation doesn't need it. */
  question: (situation: StartUpSituation) => CacheQuestion | false;
  /** Shown when the read fails; the app starts without a read that has none. */
  code?: BootstrapErrorCode;
  /** Once answered, it is read again without holding anything up. */
  waitsOnce?: true;
}

/** What the app reads, all at once, before its first screen. */
const startUpReads: readonly StartUpRead[] = [
  { code: BootstrapErrorCode.OPERATOR_SETUP, question: () => question(operatorSetup, undefined) },
  { code: BootstrapErrorCode.UPGRADE_CHECK, question: () => question(upgradeCheck, upgradeCheckParameters()) },
  {
    code: BootstrapErrorCode.TERMS,
    // False takes the entry off the list. When isCountryMissing turns false, the situation is a
    // new object and the read joins.
    question: ({ isCountryMissing }) => !isCountryMissing && question(getTerms, undefined),
  },
  { code: BootstrapErrorCode.LOCALIZATION, question: () => question(getLocalization, undefined) },
  {
    code: BootstrapErrorCode.SETTINGS,
    // Doesn't wait for a country: the argument may be undefined, and a later choice asks again
    // with the country in it.
    question: ({ operatorCountry }) => question(getSettings, operatorCountry),
  },
  {
    code: BootstrapErrorCode.LOGIN_SIGNUP_SETTINGS,
    question: ({ isCountryMissing }) => !isCountryMissing && question(getLoginAndSignupSettings, undefined),
  },
  {
    code: BootstrapErrorCode.PROFILE,
    question: (user) => hasUser(user) && question(getProfile, undefined),
  },
  {
    code: BootstrapErrorCode.PROFILE_FIELDS,
    question: (user) => hasUser(user) && question(getProfileFields, undefined),
  },
  {
    code: BootstrapErrorCode.PERSONAL_CHARGERS,
    // hasHomeCharging is false until the settings are known, so this read can join later than the
    // others.
    question: ({ hasHomeCharging, isSignedIn, isGuest }) =>
      hasHomeCharging && isSignedIn && !isGuest && question(getPersonalChargePoints, undefined),
  },
  {
    code: BootstrapErrorCode.PAYMENT_METHODS,
    // Narrower than hasUser: isSignedIn false with isGuest true reads the profile but no payment
    // methods.
    question: ({ isSignedIn }) => isSignedIn && question(getPaymentMethods, undefined),
  },
  {
    code: BootstrapErrorCode.PAYMENT_SETTINGS,
    // The country matters twice: the read waits while it is missing, and a change from DE to GB
    // asks with a new argument.
    question: ({ isCountryMissing, operatorCountry }) =>
      !isCountryMissing && question(getPaymentSettings, operatorCountry),
  },
  {
    // Having no code, a failure here doesn't keep the app closed.
    question: (user) => hasUser(user) && question(getOngoingSessions, undefined),
    waitsOnce: true,
  },
  { question: ({ isGuest }) => isGuest && question(getIdleFeeEligibleSession, undefined) },
  { question: ({ isGuest }) => isGuest && question(getSessionUnpaid, undefined) },
  {
    code: BootstrapErrorCode.DEPLOYS,
    // A stored empty list counts as none, since a length of 0 negates to true just as undefined
    // does. Both checks run again only when the situation changes, because the selector remembers
    // its last list.
    question: () =>
      DevEndpointsService.hasDiscovery() &&
      !DevEndpointsStorage.getDevDeploys()?.length &&
      question(getDeploys, undefined),
  },
  { code: BootstrapErrorCode.CONTENT, question: () => question(getContent, undefined) },
  {
    code: BootstrapErrorCode.EMBEDDED_WEB_APP,
    question: ({ operatorCountry }) => question(getEmbeddedApps, operatorCountry),
    waitsOnce: true,
  },
];

/**
 * A read whose condition has been met: the question itself replaces the function that returned it.
 */
export interface OpenRead extends Omit<StartUpRead, 'question'> {
  question: CacheQuestion;
}

/** The reads that this moment needs; the same list until the situation changes. */
export const selectOpenReads = createSelector([selectStartUpSituation], (situation) =>
  startUpReads.flatMap(({ question: questionIn, ...read }): OpenRead[] => {
    // False becomes an empty array, which flatMap drops. With no user and the country missing, six
    // entries remain: operator setup, upgrade check, localization, settings, content and embedded
    // apps, plus the deploys where they are wanted.
    const asked = questionIn(situation);
    return asked ? [{ ...read, question: asked }] : [];
  }),
);
