import { createSelector } from '@reduxjs/toolkit';

import { DevEndpoints } from '@/app/backend/DevEndpoints';
import { DevEndpointsService } from '@/app/backend/DevEndpointsService';
import { DevEndpointsStorage } from '@/app/backend/DevEndpointsStorage';
import { upgradeCheckParameters } from '@/app/upgrade/upgradeCheck';
import { UpgradeEndpoints } from '@/app/upgrade/UpgradeEndpoints';
import type { CountryCode } from '@/backend_client';
import { SessionReads } from '@/features/active_session/data/SessionReads';
import { TermsEndpoints } from '@/features/auth/data/terms/TermsEndpoints';
import { EmbeddedWebAppEndpoints } from '@/features/embedded_web_apps/data/EmbeddedWebAppEndpoints';
import { PersonalChargingReads } from '@/features/home_charging/data/PersonalChargingReads';
import { LocationEndpoints } from '@/features/locations/data/record/LocationEndpoints';
import { ContentEndpoints } from '@/features/operator_country/data/ContentEndpoints';
import { OperatorSetupEndpoints } from '@/features/operator_country/data/OperatorSetupEndpoints';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';
import { PaymentsEndpoints } from '@/features/payments/data/methods/PaymentsEndpoints';
import { TopUpEndpoints } from '@/features/payments/data/wallet/TopUpEndpoints';
import { InvoiceEndpoints } from '@/features/profile/data/InvoiceEndpoints';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';
import { SubscriptionsEndpoints } from '@/features/subscriptions/data/SubscriptionsEndpoints';

import { BootstrapErrorCode as Code } from './BootstrapErrorCode';
import { type CacheQuestion, type QueryEndpoint, question } from './CacheQuestion';
import { selectSituation, type Situation } from './selectSituation';

const { operatorSetup } = OperatorSetupEndpoints.endpoints;
const { upgradeCheck } = UpgradeEndpoints.endpoints;
const { getTerms } = TermsEndpoints.endpoints;
const { getLocalization, getSettings, getLoginAndSignupSettings, getPaymentSettings } = SettingsEndpoints.endpoints;
const { getBrandSettings, getCurrency, getPriceFieldsFormatter, getAutoChargeSettings } = SettingsEndpoints.endpoints;
const { getProfile, getProfileFields } = ProfileEndpoints.endpoints;
const { getInvoiceDetails } = InvoiceEndpoints.endpoints;
const { getContent } = ContentEndpoints.endpoints;
const { getDeploys } = DevEndpoints.endpoints;
const { getPaymentMethods } = PaymentsEndpoints.endpoints;
const { getTopUpStatus } = TopUpEndpoints.endpoints;
const { getPersonalChargePoints } = PersonalChargingReads.endpoints;
const { getEmbeddedApps } = EmbeddedWebAppEndpoints.endpoints;
const { getOngoingSessions, getIdleFeeEligibleSession, getSessionUnpaid } = SessionReads.endpoints;
const { getSubscriptionSettings, getSubscriptionPlans } = SubscriptionsEndpoints.endpoints;
const { getLocationRoamingQrPrefixes } = LocationEndpoints.endpoints;

/**
 * - `start`: all at once, before the first screen of the app; kept current from then on
 * - `token`: a sign-in or sign-up has just got its token
 * - `homeAhead`: the same for a sign-in to an app that opens with home charging; nobody waits
 * - `signIn`, `signUp`: before the user is let in
 * - `signedIn`: right after a sign-in
 * - `mainArea`: for as long as the main area shows
 */
export type Occasion = 'start' | 'token' | 'homeAhead' | 'signIn' | 'signUp' | 'signedIn' | 'mainArea';

interface Read {
  /** Shown when the read fails at the start. Without a code, a failed read doesn't keep the app from starting. */
  code?: Code;
  /** Once answered, it is read again without holding up the start. */
  waitsOnce?: true;
  /** In the main area a failed read is repeated until its answer is there. */
  isIndispensable?: true;
  /** Not every operator has it: once the backend refuses it, it isn't repeated. */
  mayBeMissing?: true;
}

interface FirstRead extends Read {
  read: QueryEndpoint<void> | ((situation: Situation) => CacheQuestion);
  at: readonly Occasion[];
  /** Without this rule the read is always made. */
  when?: (situation: Situation) => boolean | null | undefined;
}

const hasCountry = ({ isCountryMissing }: Situation) => !isCountryMissing;
const isGuest = (user: Situation) => user.isGuest;
const isSignedIn = (user: Situation) => user.isSignedIn;
const hasUser = (user: Situation) => user.isSignedIn || user.isGuest;
const hasPlans = (user: Situation) => user.isSignedIn && user.features?.subscriptions?.isEnabled;
const hasAutoCharge = (user: Situation) => user.isSignedIn && user.features?.autoCharge?.isEnabled;
const hasHomeCharging = (user: Situation) =>
  user.isSignedIn && !user.isGuest && user.features?.personalCharging?.isEnabled;
const hasRoamingCodes = ({ features }: Situation) => features?.qrScanner?.isRoamingQRCodePrefixesEnabled;
const needsDeploys = () => DevEndpointsService.hasDiscovery() && !DevEndpointsStorage.getDevDeploys()?.length;

const ofCountry =
  (endpoint: QueryEndpoint<CountryCode | undefined>) =>
  ({ operatorCountry }: Situation) =>
    question(endpoint, operatorCountry);

/** All that the app reads before any screen asks for it. */
const firstReads: readonly FirstRead[] = [
  { read: operatorSetup, at: ['start'], code: Code.OPERATOR_SETUP },
  { read: () => question(upgradeCheck, upgradeCheckParameters()), at: ['start'], code: Code.UPGRADE_CHECK },
  { read: getTerms, at: ['start', 'token'], when: hasCountry, code: Code.TERMS },
  { read: getLocalization, at: ['start'], code: Code.LOCALIZATION },
  { read: ofCountry(getSettings), at: ['start', 'signedIn'], code: Code.SETTINGS },
  { read: getLoginAndSignupSettings, at: ['start'], when: hasCountry, code: Code.LOGIN_SIGNUP_SETTINGS },
  { read: getProfile, at: ['start', 'signIn', 'signUp'], when: hasUser, code: Code.PROFILE },
  { read: getProfileFields, at: ['start', 'signIn', 'signUp'], when: hasUser, code: Code.PROFILE_FIELDS },
  { read: getPersonalChargePoints, at: ['start', 'homeAhead'], when: hasHomeCharging, code: Code.PERSONAL_CHARGERS },
  { read: getPaymentMethods, at: ['start', 'signIn', 'signUp'], when: isSignedIn, code: Code.PAYMENT_METHODS },
  { read: ofCountry(getPaymentSettings), at: ['start'], when: hasCountry, code: Code.PAYMENT_SETTINGS },
  { read: getOngoingSessions, at: ['start', 'signIn'], when: hasUser, waitsOnce: true },
  { read: getIdleFeeEligibleSession, at: ['start'], when: isGuest },
  { read: getSessionUnpaid, at: ['start'], when: isGuest },
  { read: getDeploys, at: ['start'], when: needsDeploys, code: Code.DEPLOYS },
  { read: getContent, at: ['start'], code: Code.CONTENT },
  { read: ofCountry(getEmbeddedApps), at: ['start'], code: Code.EMBEDDED_WEB_APP, waitsOnce: true },
  { read: getBrandSettings, at: ['mainArea'] },
  // Without these two a charger has no price, and an amount no currency.
  { read: getCurrency, at: ['mainArea'], isIndispensable: true },
  { read: getPriceFieldsFormatter, at: ['mainArea'], isIndispensable: true },
  { read: getTopUpStatus, at: ['mainArea'], when: isSignedIn },
  { read: getInvoiceDetails, at: ['mainArea', 'signedIn'], when: isSignedIn },
  // Where the operator sells no plans any more, only these settings tell the menu of a plan that still runs.
  { read: getSubscriptionSettings, at: ['mainArea'], when: isSignedIn, isIndispensable: true, mayBeMissing: true },
  { read: getSubscriptionPlans, at: ['mainArea'], when: hasPlans },
  { read: getAutoChargeSettings, at: ['mainArea'], when: hasAutoCharge },
  { read: getLocationRoamingQrPrefixes, at: ['mainArea'], when: hasRoamingCodes },
  { read: getIdleFeeEligibleSession, at: ['mainArea'], when: hasUser },
];

export interface DueRead extends Read {
  question: CacheQuestion;
}

export const dueReads = (occasion: Occasion, situation: Situation): DueRead[] =>
  firstReads
    .filter(({ at, when }) => at.includes(occasion) && (!when || when(situation)))
    .map(({ read, ...rest }) => ({
      ...rest,
      question: typeof read === 'function' ? read(situation) : question(read, undefined),
    }));

/** The same lists until the situation changes. */
export const selectStartReads = createSelector([selectSituation], (situation) => dueReads('start', situation));
export const selectMainAreaReads = createSelector([selectSituation], (situation) => dueReads('mainArea', situation));
