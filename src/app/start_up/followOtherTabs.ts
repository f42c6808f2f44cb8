import { storedToken } from '@/app/backend/storedToken';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import type { SDK } from '@/backend_client';
import { launchLink } from '@/platform/incoming_links/launchLink';
import { keyValueStore } from '@/platform/key_value_store/KeyValueStore';
import { restartApp } from '@/platform/restart/restartApp';

/**
 * A browser's tabs share one sign-in. When another tab signs the user out, or somebody in, this one starts anew: all
 * that it holds and shows belongs to the former user, or to nobody.
 */
export const followOtherTabs = (
  sdk: Pick<SDK, 'getToken' | 'setToken'>,
  onChange: typeof keyValueStore.onChangeElsewhere = keyValueStore.onChangeElsewhere,
): void =>
  onChange((key) => {
    const [held, stored] = [sdk.getToken(), storedToken()];
    if (key !== StorageKeyEnum.AUTH_TOKEN || (!held === !stored && held?.signedInAt === stored?.signedInAt)) return;
    // Else a token refresh that is under way would bring the former user back.
    sdk.setToken(stored);
    // Else a link that waited for the former user would open for the next one.
    if (held && !held.isGuest) launchLink.clear();
    restartApp();
  });
