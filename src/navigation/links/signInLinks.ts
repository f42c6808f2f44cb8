import { RegexMatchers } from '@/app/routes/RegexMatchers';
import type { ScreenName } from '@/app/routes/ScreenName';

import type { LinkTable } from './LinkTable';
import { webPages } from './webPages';

/** `firstScreen` lies beneath whatever a link opens. */
export const signInLinks = (firstScreen: ScreenName): LinkTable => ({
  deepLinkToInternal: [
    { regex: RegexMatchers.PendingLoginLink, toPath: (code) => `/loginLink/${code}` },
    { regex: RegexMatchers.ResetPassword, toPath: (code) => `/reset/${code}` },
    { regex: RegexMatchers.ReceiptPortal, toPath: (link) => `/receiptPortal/${link}` },
  ],
  fullUrlMatchers: [RegexMatchers.ReceiptPortal],
  config: {
    screens: {
      AuthDrawer: {
        path: '/',
        initialRouteName: firstScreen,
        screens: { PendingLoginLink: 'loginLink/:loginCode', ResetPassword: 'reset/:resetCode', ...webPages },
      },
    },
  },
});
