import { getActionFromState, type InitialState } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';

import { shownTree } from '@/app/routes/navigateTo';
import { useAppStore } from '@/app/state/hooks';
import { selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data';
import { onIncomingLink } from '@/platform/incoming_links/incomingLinks';

import { AppNavigationContainer } from './AppNavigationContainer';
import { launchLink } from './links/launchLink';
import type { LinkTable } from './links/LinkTable';
import { needsAccount, stateOfLink } from './links/stateOfLink';

interface Props {
  links: LinkTable;
  /** Whether a launch link that this tree doesn't know may still open in the next one. */
  leavesUnknownLink?: boolean;
  children: ReactNode;
}

/** A tree of screens that links open, and `navigateTo`. */
export const LinkedNavigationContainer = ({ links, leavesUnknownLink = false, children }: Props) => {
  const store = useAppStore();
  const [start, setStart] = useState<{ state?: InitialState }>();

  useEffect(() => {
    const stateOf = (link: string) => stateOfLink(link, links, selectIsAuthenticated(store.getState()));
    const mustWait = (state: ReturnType<typeof stateOf>) =>
      needsAccount(state) && (!selectIsAuthenticated(store.getState()) || selectIsAdHoc(store.getState()));

    void launchLink.read().then((link) => {
      const state = link === null ? undefined : stateOf(link);
      if (mustWait(state)) return setStart({});
      if (state || !leavesUnknownLink) launchLink.forget();
      setStart({ state });
    });
    return onIncomingLink((link) => {
      const state = stateOf(link);
      if (mustWait(state)) return launchLink.keep(link);
      const action = state && getActionFromState(state, links.config);
      if (action && shownTree.isReady()) shownTree.dispatch(action);
    });
  }, [store, links, leavesUnknownLink]);

  return (
    start && (
      <AppNavigationContainer ref={shownTree} initialState={start.state}>
        {children}
      </AppNavigationContainer>
    )
  );
};
