import { storedToken } from '@/app/backend/storedToken';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import type { SDK } from '@/backend_client';
import { launchLink } from '@/platform/incoming_links/launchLink';
import { keyValueStore } from '@/platform/key_value_store/KeyValueStore';
import { restartApp } from '@/platform/restart/restartApp';

/**
 * A browser's tabs share one sign-in. When another one ends it, or signs somebody in, this one begins anew: all that it
 * holds and shows is of the former user, or of none.
 */
export const followOtherTabs = (
  sdk: Pick<SDK, 'getToken' | 'setToken'>,
  onChange: typeof keyValueStore.onChangeElsewhere = keyValueStore.onChangeElsewhere,
): void =>
  onChange((key) => {
    const [held, stored] = [sdk.getToken(), storedToken()];
    if (key !== StorageKeyEnum.AUTH_TOKEN || (!held === !stored && held?.signedInAt === stored?.signedInAt)) return;
    // A refresh under way would bring the former user back.
    sdk.setToken(stored);
    // What waited for the former user would open for the next one.
    if (held && !held.isGuest) launchLink.clear();
    restartApp();
  });
