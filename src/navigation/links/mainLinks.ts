import { RegexMatchers } from '@/app/routes/RegexMatchers';

import type { LinkTable } from './LinkTable';
import { webPages } from './webPages';

export const mainLinks: LinkTable = {
  deepLinkToInternal: [
    { regex: RegexMatchers.CsInterchange, toPath: (code) => `/scanQR/${code}` },
    { regex: RegexMatchers.PublicPrivateCharging, toPath: (code) => `/scanQR/${code}` },
    { regex: RegexMatchers.PersonalChargingRequestAccess, toPath: (code) => `/share-code/${code}` },
    { regex: RegexMatchers.Voucher, toPath: (voucher) => `/redeemVoucher/${voucher}` },
    { regex: RegexMatchers.Voucher_V2, toPath: (voucher) => `/redeemVoucher/${voucher}` },
    { regex: RegexMatchers.UserProfile, toPath: () => '/user' },
    { regex: RegexMatchers.PaymentMethods, toPath: () => '/payments' },
    { regex: RegexMatchers.TopUpPackages, toPath: (ids) => `/myBalance/topUpBalance/${ids}` },
    { regex: RegexMatchers.BalanceHistory, toPath: () => '/myBalance' },
    { regex: RegexMatchers.ChargingHistory, toPath: () => '/chargingHistory' },
    { regex: RegexMatchers.Settings, toPath: () => '/settings' },
    { regex: RegexMatchers.TermsOfService, toPath: (id) => `/termsOfService/${id}` },
    { regex: RegexMatchers.SessionSummary, toPath: (id) => `/chargingHistory/sessionSummary/${id}` },
    { regex: RegexMatchers.PartnerInvite, toPath: (code) => `/acceptPartnerInvite/${code}` },
    { regex: RegexMatchers.PendingLoginLink, toPath: (code) => `/user/loginLink/${code}` },
    { regex: RegexMatchers.VerifyEmail, toPath: (link) => `/verifyEmail/${link}` },
    { regex: RegexMatchers.ReceiptPortal, toPath: (link) => `/receiptPortal/${link}` },
  ],
  fullUrlMatchers: [RegexMatchers.VerifyEmail, RegexMatchers.ReceiptPortal],
  queryParameters: { PersonalChargingRequestAccess: ['timestamp'] },
  config: {
    screens: {
      HomeDrawer: {
        path: '/',
        initialRouteName: 'HomeTabs',
        screens: {
          VerifyEmail: 'verifyEmail/:emailLink',
          PersonalChargingRequestAccess: 'share-code/:code',
          HomeTabs: {
            path: '/',
            screens: { ScanQRStack: { path: '/', screens: { ScanQR: 'scanQR/:qrCode?' } }, Help: 'help' },
          },
          UserStack: {
            path: 'user',
            initialRouteName: 'UserProfile',
            screens: {
              UserProfile: '/',
              UserDetails: '/details',
              UserInvoice: '/invoice',
              ChangePassword: '/changePassword',
              PendingLoginLink: 'loginLink/:loginCode',
            },
          },
          PaymentsStack: {
            path: 'payments',
            initialRouteName: 'PaymentMethods',
            screens: { PaymentMethods: '/' },
          },
          MyBalanceStack: {
            path: 'myBalance',
            initialRouteName: 'MyBalance',
            screens: {
              MyBalance: '/',
              TopUpBalance: '/topUpBalance/:packageId?/:paymentId?',
              AutoTopUp: '/autoTopUp',
              UserInvoice: '/userInvoice',
            },
          },
          Settings: 'settings',
          Favorites: 'favorites',
          ViewTermsOfServiceStack: {
            path: 'termsOfService',
            initialRouteName: 'ViewTermsOfService',
            screens: { ViewTermsOfService: '/:termId?' },
          },
          ChargingHistoryStack: {
            path: 'chargingHistory',
            initialRouteName: 'ChargingHistory',
            screens: { ChargingHistory: '/', SessionSummary: '/sessionSummary/:sessionId' },
          },
          RedeemVoucher: 'redeemVoucher/:voucher?',
          AcceptPartnerInvite: 'acceptPartnerInvite/:code',
          ...webPages,
        },
      },
    },
  },
};
