import { getActionFromState, type InitialState } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';

import { leftDrawer } from '@/app/routes/LeftDrawerContext';
import { shownTree } from '@/app/routes/navigateTo';
import { useAppStore } from '@/app/state/hooks';
import { selectIsAuthenticated, setIsAuthenticationSkipped } from '@/features/auth/data';
import { onIncomingLink } from '@/platform/incoming_links/incomingLinks';
import { launchLink } from '@/platform/incoming_links/launchLink';

import { AppNavigationContainer } from './AppNavigationContainer';
import type { LinkTable } from './links/LinkTable';
import { pathOf } from './links/publicHost';
import { signInLinks } from './links/signInLinks';
import { mustWaitForSignIn, stateOfLink } from './links/stateOfLink';

interface Props {
  links: LinkTable;
  /** Whether a link that this tree doesn't know may still open in the next one. */
  leavesUnknownLink?: boolean;
  children: ReactNode;
}

/** A tree of screens that links open, and `navigateTo`. */
export const LinkedNavigationContainer = ({ links, leavesUnknownLink = false, children }: Props) => {
  const store = useAppStore();
  const [start, setStart] = useState<{ state?: InitialState }>();

  const onMoved = useRef<() => void>(null);

  useEffect(() => {
    const stateOf = (link: string) => stateOfLink(link, links, selectIsAuthenticated(store.getState()));
    const mustWait = (state: ReturnType<typeof stateOf>) => mustWaitForSignIn(state, store.getState().authentication);

    const isOfSignIn = (link: string) =>
      !selectIsAuthenticated(store.getState()) && stateOfLink(link, signInLinks('Login'), false) !== undefined;

    const open = (state: ReturnType<typeof stateOf>) => {
      const action = state && getActionFromState(state, links.config);
      if (!action || !shownTree.isReady()) return;
      leftDrawer.current?.closeDrawer();
      shownTree.dispatch(action);
    };
    let waiting: ReturnType<typeof stateOf>;

    void launchLink.read().then((link) => {
      const state = link === null ? undefined : stateOf(link);
      if (mustWait(state)) {
        waiting = state;
        return setStart({});
      }
      // A guest who was led back to their session hasn't been at the sign-in, which alone sets a new password.
      if (link !== null && !state && !leavesUnknownLink && isOfSignIn(link)) {
        store.dispatch(setIsAuthenticationSkipped(false));
        return;
      }
      if (state || !leavesUnknownLink) launchLink.forget();
      setStart({ state });
    });
    // A login link signs a guest in without leaving this tree; its screen ends by making way for the map.
    onMoved.current = () => {
      if (!waiting || mustWait(waiting) || shownTree.getCurrentRoute()?.name === 'PendingLoginLink') return;
      const state = waiting;
      waiting = undefined;
      launchLink.forget();
      open(state);
    };
    return onIncomingLink((link) => {
      const state = stateOf(link);
      if (mustWait(state)) {
        waiting = state;
        launchLink.keep(link);
      } else if (state) open(state);
      else if (leavesUnknownLink && pathOf(link)) launchLink.keep(link);
    });
  }, [store, links, leavesUnknownLink]);

  return (
    start && (
      <AppNavigationContainer ref={shownTree} initialState={start.state} onStateChange={() => onMoved.current?.()}>
        {children}
      </AppNavigationContainer>
    )
  );
};
