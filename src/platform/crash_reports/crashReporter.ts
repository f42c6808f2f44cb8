/*
 * Starts Bugsnag's client for phones with the hooks from `reporterOver`, without passing `apiKey`.
 */
import Bugsnag from '@bugsnag/react-native';

import { reporterOver } from './reporterOver';

export const crashReporter = reporterOver(Bugsnag, ({ codeBundleId, onError, onBreadcrumb }) => {
  Bugsnag.start({ ...(codeBundleId !== '' && { codeBundleId }), onError, onBreadcrumb });
});
