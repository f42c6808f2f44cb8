import type { Breadcrumb, Client, Event } from '@bugsnag/js';

import type { CrashReporter, CrashReporterSettings } from './types';

interface Started extends Required<Pick<CrashReporterSettings, 'apiKey' | 'codeBundleId'>> {
  onError: (event: Event) => boolean;
  onBreadcrumb: (breadcrumb: Breadcrumb) => void;
}

/** Where the client notes a request's address, and the browser's before and after a change. */
const ADDRESSES = ['url', 'from', 'to'];

/** The vendor's client for phones and the one for browsers differ only in how they start. */
export const reporterOver = (
  client: Pick<Client, 'notify' | 'leaveBreadcrumb'> & { isStarted(): boolean },
  start: (settings: Started) => void,
): CrashReporter => ({
  start({ apiKey, codeBundleId, shouldSend, withoutSecrets }) {
    if (!apiKey) return;
    try {
      start({
        apiKey,
        codeBundleId,
        onError: (event) => {
          const { originalError, errors, request, context } = event;
          // A browser's report names its page, which may have been opened by a link with a secret code.
          if (request.url) request.url = withoutSecrets(request.url);
          if (context) event.context = withoutSecrets(context);
          return shouldSend({ cause: originalError, messages: errors.map(({ errorMessage }) => errorMessage) });
        },
        onBreadcrumb: ({ metadata }) => {
          // In browsers the client notes the text that was pressed: a row of the profile is somebody's e-mail address.
          delete metadata.targetText;
          for (const name of ADDRESSES) {
            const address: unknown = metadata[name];
            if (typeof address === 'string') metadata[name] = withoutSecrets(address);
          }
        },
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
