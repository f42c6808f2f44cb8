// Written by scripts/translations/write_indexes.ts: edit the texts or registrations.json, then run it.
import message from './message.json';
import login from './login.json';
import register from './register.json';
import profile from './profile.json';
import password from './password.json';
import forgotten from './forgotten.json';
import terms from './terms.json';
import scanqr from './scanqr.json';
import paymentMethods from './payment_methods.json';
import menu from './menu.json';
import filters from './filters.json';
import location from './location.json';
import settings from './settings.json';
import infoCenter from './info-center.json';
import session from './session.json';
import wallet from './wallet.json';
import sessionsHistory from './sessions-history.json';
import redeem from './redeem.json';
import enterCode from './enterCode.json';
import reservation from './reservation.json';
import favorites from './favorites.json';
import connectionError from './connection-error.json';
import addPaymentMethod from './addPaymentMethod.json';
import invite from './invite.json';
import payForSession from './pay-for-session.json';
import duration from './duration.json';
import paymentFailureNotice from './payment-failure-notice.json';
import rfids from './rfids.json';
import popups from './popups.json';
import firstPaymentMethod from './first-payment-method.json';
import notice from './notice.json';
import verify from './verify.json';
import topUpPackage from './top-up-package.json';
import invoices from './invoices.json';
import resetPassword from './reset_password.json';
import personalAssets from './personalAssets.json';
import pinCodeComponent from './pinCodeComponent.json';
import image from './image.json';
import personalCharging from './personal-charging.json';
import deletePaymentMethod from './deletePaymentMethod.json';
import getOurApp from './get-our-app.json';
import webLangs from './web-langs.json';
import subscriptionPlans from './subscriptionPlans.json';
import agileStreets from './agile-streets.json';
import termsChange from './terms-change.json';
import units from './units.json';
import electricityTaxReimbursement from './electricityTaxReimbursement.json';
import bleOnboarding from './ble-onboarding.json';
import select from './select.json';
import bleInstaller from './ble-installer.json';
import ssoErrors from './sso-errors.json';
import nav from './nav.json';
import optimisedOffPeak from './optimised-off-peak.json';
import externalTopUp from './external-top-up.json';
import acceptTermsOfUse from './accept-terms-of-use.json';
import addPartner from './add-partner.json';
import sso from './sso.json';
import search from './search.json';
import paymentTransactionSca from './payment-transaction-sca.json';
import logout from './logout.json';
import emailReceipt from './email-receipt.json';
import phoneInput from './phone-input.json';
import payForSubscription from './pay-for-subscription.json';
import downloadFile from './downloadFile.json';
import dynamicOptimised from './dynamic-optimised.json';
import embeddedWebApp from './embedded-web-app.json';
import genericErrors from './generic-errors.json';
import common from './common.json';
import paymentSessionMethods from './payment_session_methods.json';
import downloads from './downloads.json';
import bankTransfer from './bank-transfer.json';
import adHocFlow from './ad-hoc-flow.json';
import pcid from './pcid.json';

export default {
  message,
  login,
  register,
  profile,
  password,
  forgotten,
  terms,
  scanqr,
  payment_methods: paymentMethods,
  menu,
  filters,
  location,
  settings,
  'info-center': infoCenter,
  session,
  wallet,
  'sessions-history': sessionsHistory,
  redeem,
  enterCode,
  reservation,
  favorites,
  'connection-error': connectionError,
  addPaymentMethod,
  invite,
  'pay-for-session': payForSession,
  duration,
  'payment-failure-notice': paymentFailureNotice,
  rfids,
  popups,
  'first-payment-method': firstPaymentMethod,
  notice,
  verify,
  'top-up-package': topUpPackage,
  invoices,
  reset_password: resetPassword,
  personalAssets,
  pinCodeComponent,
  image,
  'personal-charging': personalCharging,
  deletePaymentMethod,
  'get-our-app': getOurApp,
  'web-langs': webLangs,
  subscriptionPlans,
  'agile-streets': agileStreets,
  'terms-change': termsChange,
  units,
  electricityTaxReimbursement,
  'ble-onboarding': bleOnboarding,
  select,
  'ble-installer': bleInstaller,
  'sso-errors': ssoErrors,
  nav,
  'optimised-off-peak': optimisedOffPeak,
  'external-top-up': externalTopUp,
  'accept-terms-of-use': acceptTermsOfUse,
  'add-partner': addPartner,
  sso,
  search,
  'payment-transaction-sca': paymentTransactionSca,
  logout,
  'email-receipt': emailReceipt,
  'phone-input': phoneInput,
  'pay-for-subscription': payForSubscription,
  downloadFile,
  'dynamic-optimised': dynamicOptimised,
  'embedded-web-app': embeddedWebApp,
  'generic-errors': genericErrors,
  common,
  payment_session_methods: paymentSessionMethods,
  downloads,
  'bank-transfer': bankTransfer,
  'ad-hoc-flow': adHocFlow,
  pcid,
};
