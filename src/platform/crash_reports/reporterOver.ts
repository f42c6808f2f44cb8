import type { Client, Event } from '@bugsnag/js';

import type { CrashReporter, CrashReporterSettings } from './types';

type Started = Pick<CrashReporterSettings, 'apiKey' | 'codeBundleId'> & { onError: (event: Event) => boolean };

/** The vendor's client for phones and the one for browsers differ only in how they start. */
export const reporterOver = (
  client: Pick<Client, 'notify' | 'leaveBreadcrumb'> & { isStarted(): boolean },
  start: (settings: Started) => void,
): CrashReporter => ({
  start({ apiKey, codeBundleId, shouldSend }) {
    try {
      start({
        apiKey,
        codeBundleId,
        onError: ({ originalError, errors }) =>
          shouldSend({ cause: originalError, messages: errors.map(({ errorMessage }) => errorMessage) }),
      });
    } catch (error) {
      // A build without the vendor's native part runs all the same.
      console.warn('Crash reports are off:', error);
    }
  },

  report(error, details = {}) {
    if (!client.isStarted()) return;
    client.notify(error, (event) => {
      Object.entries(details).forEach(([section, values]) => event.addMetadata(section, values));
    });
  },

  leaveBreadcrumb(message, details) {
    if (client.isStarted()) client.leaveBreadcrumb(message, details);
  },
});
