/*
 * Checks the developer's picks, ends the session, stores the picks with the broadcast settings
 * derived from them, and restarts the app. Clearing empties the storage but for two keys and
 * restarts too.
 */
import { DevEndpointsService } from '../backend/DevEndpointsService';
import { type DevEndpointMap, DevEndpointsStorage } from '../backend/DevEndpointsStorage';
import { StorageKeyEnum } from '../storage/StorageKeyEnum';

export interface DeveloperPicks {
  deploy: string | null;
  endpoint: string | null;
  deploys: string[] | null;
  endpoints: DevEndpointMap | null;
}

interface Means {
  isSignedIn: boolean;
  signOut: () => Promise<void>;
  showError: (text: string) => void;
  restart: () => void;
}

/** Points the device at the picked server; a token of the old one would be worth nothing there. */
export const saveDeveloperServer = async (
  { deploy, endpoint, deploys, endpoints }: DeveloperPicks,
  { isSignedIn, signOut, showError, restart }: Means,
): Promise<void> => {
  // Only a list known to be empty skips this message: for null, `deploys?.length` is undefined,
  // which differs from 0.
  if (!deploy && deploys?.length !== 0) return showError('Server selection required.');
  if (!endpoint && Object.keys(endpoints ?? {}).length > 0) return showError('Endpoint selection required.');
  // Must come before the writes, since a sign-out may empty the storage. If it rejects, nothing
  // below runs.
  if (isSignedIn) await signOut();
  // An empty list or map is truthy and passes; a null one doesn't.
  if (!deploy || !endpoint || !deploys || !endpoints) return showError('Invalid data');

  DevEndpointsStorage.setDevServer(deploy);
  DevEndpointsStorage.setDevEndpoint(endpoint);
  DevEndpointsStorage.setDevDeploys(deploys);
  DevEndpointsStorage.setDevEndpoints(endpoints);
  DevEndpointsStorage.setBroadcastConfig({
    url: DevEndpointsService.createBroadcastEndpoint(deploy),
    channelPrefix: DevEndpointsService.createBroadcastChannel(endpoint),
  });
  restart();
};

/** Back to the build's own server, with nothing left of the other. */
export const clearDeveloperServer = (restart: () => void): void => {
  DevEndpointsStorage.clearAllExcept([
    StorageKeyEnum.OPERATOR_COUNTRY,
    StorageKeyEnum.PUSH_NOTIFICATIONS_PERMISSION_STATUS,
  ]);
  restart();
};
