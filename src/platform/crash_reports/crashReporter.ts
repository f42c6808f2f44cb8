import Bugsnag from '@bugsnag/react-native';

import { reporterOver } from './reporterOver';

export const crashReporter = reporterOver(Bugsnag, ({ codeBundleId, onError }) => {
  Bugsnag.start({ ...(codeBundleId !== '' && { codeBundleId }), onError });
});
