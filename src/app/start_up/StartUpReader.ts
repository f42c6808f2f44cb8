import { answerOf } from '@/app/cache/answerOf';
import { selectErrorsState } from '@/app/state/globalErrors';
import type { AppDispatch } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';
import { isUpgradeRequired } from '@/app/upgrade/upgradeCheck';

import { BootstrapErrorCode } from './BootstrapErrorCode';
import { hasErrorCode } from './hasErrorCode';
import { type OpenRead, selectOpenReads } from './startUpReads';

interface Store {
  dispatch: AppDispatch;
  getState: () => RootState;
  subscribe: (listener: () => void) => () => void;
}

/** Asks for all that the start needs, and keeps the answers in the cache for as long as the situation needs them. */
export class StartUpReader {
  /** The app is open: a session that is lost from now on sends the user to the sign-in, and no read is made for it. */
  hasStarted = false;
  private readonly kept = new Map<string, () => void>();
  private readonly askedSignedOut = new Set<string>();

  constructor(private readonly store: Store) {}

  /** Returns what ends it. */
  readonly follow = (): (() => void) => {
    const unsubscribe = this.store.subscribe(this.update);
    this.update();
    return () => {
      unsubscribe();
      this.kept.forEach((drop) => drop());
      this.kept.clear();
    };
  };

  readonly isReading = (state: RootState): boolean =>
    this.neededReads(state).some((read) => this.progress(state, read) === 'open');

  readonly errorCode = (state: RootState): BootstrapErrorCode | undefined =>
    hasErrorCode(
      this.neededReads(state).map((read) => (this.progress(state, read) === 'failed' ? read.code : undefined)),
    );

  readonly readFailedAgain = (): void => {
    const state = this.store.getState();
    selectOpenReads(state)
      .filter((read) => read.code && this.progress(state, read) === 'failed')
      .forEach(({ question }) => this.store.dispatch(question.askAgain()));
  };

  /** Who has to upgrade sees nothing but that; and a backend that refuses this version may refuse its other reads too. */
  private neededReads(state: RootState): readonly OpenRead[] {
    const reads = selectOpenReads(state);
    const check = reads.find(({ code }) => code === BootstrapErrorCode.UPGRADE_CHECK);
    return check && isUpgradeRequired(check.question.answer(state).error) ? [check] : reads;
  }

  private readonly update = (): void => {
    const questions = selectOpenReads(this.store.getState()).map((read) => read.question);
    for (const { key, ask } of questions) {
      if (this.kept.has(key)) continue;
      // Asking changes the store, which leads back here.
      this.kept.set(key, () => undefined);
      this.kept.set(key, this.store.dispatch(ask()).unsubscribe);
    }
    const needed = new Set(questions.map(({ key }) => key));
    for (const [key, drop] of this.kept) {
      if (needed.has(key)) continue;
      this.kept.delete(key);
      drop();
    }
    this.goOnSignedOut();
  };

  private progress(state: RootState, read: OpenRead): 'open' | 'failed' | 'done' {
    const { status, data, error } = read.question.answer(state);
    if (status === 'fulfilled') return 'done';
    if (status === 'rejected') {
      if (read.code === BootstrapErrorCode.UPGRADE_CHECK && isUpgradeRequired(error)) return 'done';
      return this.isRefusedForLostSession(state, read) ? 'open' : 'failed';
    }
    return read.waitsOnce && data !== undefined ? 'done' : 'open';
  }

  /**
   * That a remembered sign-in has run out shows only when the first reads are refused. The app has forgotten the user by
   * then; so each of them is made once more, for someone who is signed out.
   */
  private goOnSignedOut(): void {
    const state = this.store.getState();
    if (this.hasStarted || !selectErrorsState(state).userUnAuth) return;
    for (const read of selectOpenReads(state)) {
      if (!this.isRefusedForLostSession(state, read)) continue;
      this.askedSignedOut.add(read.question.key);
      this.store.dispatch(read.question.askAgain());
    }
  }

  private isRefusedForLostSession(state: RootState, { question }: OpenRead): boolean {
    if (this.hasStarted || !selectErrorsState(state).userUnAuth || this.askedSignedOut.has(question.key)) return false;
    return answerOf(question.answer(state).error).status === 401;
  }
}
