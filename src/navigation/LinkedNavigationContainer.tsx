import { CommonActions } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';

import { leftDrawer } from '@/app/routes/LeftDrawerContext';
import { shownTree } from '@/app/routes/navigateTo';
import { useAppStore } from '@/app/state/hooks';
import type { RootState } from '@/app/state/RootState';
import { openSignIn, selectMustStopFirst } from '@/features/active_session/data/ongoing/openSignIn';
import { selectSettings } from '@/features/operator_settings/data/selectSettings';
import { onIncomingLink } from '@/platform/incoming_links/incomingLinks';
import { openInBrowser } from '@/platform/links/openInBrowser';

import { AppNavigationContainer } from './AppNavigationContainer';
import { fateOfLink, type LinkFate } from './links/fateOfLink';
import type { Reader } from './links/links';
import { waitingLink } from './links/waitingLink';

interface Props {
  /** The tree is that of the sign-in, not the main one. */
  isSignIn?: boolean;
  children: ReactNode;
}

const readerIn = ({ authentication: { isAuthenticated, isAdHoc } }: RootState): Reader => {
  if (isAdHoc) return 'chargingGuest';
  return isAuthenticated ? 'user' : 'guest';
};

const situationIn = (state: RootState, isSignIn: boolean) => {
  const settings = selectSettings(state);
  return {
    reader: isSignIn ? 'signedOut' : readerIn(state),
    mustStopFirst: selectMustStopFirst(state),
    lacksWallet: settings && !settings.features?.payments?.isBalanceEnabled,
  };
};

/** A tree of screens that links and `navigateTo` can open. */
export const LinkedNavigationContainer = ({ isSignIn = false, children }: Props) => {
  const store = useAppStore();
  const [start] = useState(() => {
    const link = waitingLink.read();
    return link ? { link, next: fateOfLink(link, situationIn(store.getState(), isSignIn)) } : undefined;
  });
  const onMoved = useRef<() => void>(null);

  useEffect(() => {
    const settle = (link: string, { fate }: LinkFate) => {
      if (fate === 'waits' || fate === 'asksForSignIn') waitingLink.keep(link);
      else if (link === waitingLink.read()) waitingLink.forget();
      if (fate === 'opens') waitingLink.noteOpened(link);
      if (fate === 'asksForSignIn' || fate === 'comesTooEarly') store.dispatch(openSignIn());
      if (fate === 'isForBrowser') openInBrowser(link).catch(() => undefined);
    };
    const follow = (link: string) => {
      const next = fateOfLink(link, situationIn(store.getState(), isSignIn));
      settle(link, next);
      if (next.fate !== 'opens' || !shownTree.isReady()) return;
      leftDrawer.current?.closeDrawer();
      shownTree.dispatch(CommonActions.navigate(next.way.name, next.way.params, { pop: true }));
    };

    if (start) settle(start.link, start.next);
    // A login link signs a guest in without leaving this tree: a link that waited for that opens at the next move.
    onMoved.current = () => {
      const link = waitingLink.read();
      // That screen first ends the sign-in, while new tabs may already appear below.
      // To a guest who begins to charge, it would open above the start, and end it.
      const isSignedIn = store.getState().authentication.isAuthenticated;
      if (link && isSignedIn && shownTree.getCurrentRoute()?.name !== 'PendingLoginLink') follow(link);
    };
    return onIncomingLink(follow);
  }, [store, isSignIn, start]);

  // The sign-in is about to take this tree's place.
  if (start?.next.fate === 'asksForSignIn') return null;
  return (
    <AppNavigationContainer
      ref={shownTree}
      initialState={start?.next.fate === 'opens' ? { routes: [start.next.way] } : undefined}
      onStateChange={() => onMoved.current?.()}
    >
      {children}
    </AppNavigationContainer>
  );
};
