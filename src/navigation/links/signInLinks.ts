import { RegexMatchers } from '@/app/routes/RegexMatchers';

import type { LinkTable } from './LinkTable';
import { webPages } from './webPages';

export const signInLinks: LinkTable = {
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
        screens: { PendingLoginLink: 'loginLink/:loginCode', ResetPassword: 'reset/:resetCode', ...webPages },
      },
    },
  },
};
