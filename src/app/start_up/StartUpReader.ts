import { answerOf } from '@/app/cache/answerOf';
import { BootstrapErrorCode } from '@/app/first_reads/BootstrapErrorCode';
import { type DueRead, selectStartReads } from '@/app/first_reads/firstReads';
import { keepRead, type Store } from '@/app/first_reads/keepRead';
import { selectHasStarted } from '@/app/state/genericAppState';
import { selectErrorsState } from '@/app/state/globalErrors';
import type { RootState } from '@/app/state/RootState';
import { isUpgradeRequired } from '@/app/upgrade/upgradeCheck';

import { hasErrorCode } from './hasErrorCode';

/** Reads all that the start needs, and tells how far that is. */
export class StartUpReader {
  private readonly askedSignedOut = new Set<string>();

  constructor(private readonly store: Store) {}

  /** Returns what ends it. */
  readonly follow = (): (() => void) => {
    const stopReading = keepRead(this.store, selectStartReads);
    const unsubscribe = this.store.subscribe(this.goOnSignedOut);
    return () => {
      unsubscribe();
      stopReading();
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
    selectStartReads(state)
      .filter((read) => read.code && this.progress(state, read) === 'failed')
      .forEach(({ question }) => this.store.dispatch(question.askAgain()));
  };

  /** Who has to upgrade sees nothing but that; and a backend that refuses this version may refuse its other reads too. */
  private neededReads(state: RootState): readonly DueRead[] {
    const reads = selectStartReads(state);
    const check = reads.find(({ code }) => code === BootstrapErrorCode.UPGRADE_CHECK);
    return check && isUpgradeRequired(check.question.answer(state).error) ? [check] : reads;
  }

  private progress(state: RootState, read: DueRead): 'open' | 'failed' | 'done' {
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
   * then; so each of them is made once more, for someone who is signed out. A session that is lost once the app is open
   * sends the user to the sign-in, and no read is made for it.
   */
  private readonly goOnSignedOut = (): void => {
    const state = this.store.getState();
    for (const read of selectStartReads(state)) {
      if (!this.isRefusedForLostSession(state, read)) continue;
      this.askedSignedOut.add(read.question.key);
      this.store.dispatch(read.question.askAgain());
    }
  };

  private isRefusedForLostSession(state: RootState, { question }: DueRead): boolean {
    if (selectHasStarted(state) || !selectErrorsState(state).userUnAuth || this.askedSignedOut.has(question.key))
      return false;
    return answerOf(question.answer(state).error).status === 401;
  }
}
