/*
 * Starts Bugsnag's browser client with the key, and notes the bundle's id as metadata.
 */
import Bugsnag from '@bugsnag/js';

import { reporterOver } from './reporterOver';

export const crashReporter = reporterOver(Bugsnag, ({ apiKey, codeBundleId, onError, onBreadcrumb }) => {
  Bugsnag.start({ apiKey, ...(codeBundleId !== '' && { metadata: { app: { codeBundleId } } }), onError, onBreadcrumb });
});
