import { answerOf } from '@/app/cache/answerOf';
import { BootstrapErrorCode } from '@/app/first_reads/BootstrapErrorCode';
import { type DueRead, selectStartReads } from '@/app/first_reads/firstReads';
import { keepRead, type Store } from '@/app/first_reads/keepRead';
import { selectHasStarted } from '@/app/state/genericAppState';
import { selectErrorsState } from '@/app/state/globalErrors';
import type { RootState } from '@/app/state/RootState';
import { isUpgradeRequired } from '@/app/upgrade/upgradeCheck';

import { hasErrorCode } from './hasErrorCode';

/** Makes the reads that the start needs, and tells whether they are done. */
export class StartUpReader {
  private readonly askedSignedOut = new Set<string>();

  constructor(private readonly store: Store) {}

  /** Returns a function that ends the reading. */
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

  /** Only the upgrade check, if it asks for an upgrade: the backend may refuse this version's other reads too. */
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
   * Only a refusal of the first reads shows that a remembered sign-in has run out. By then the app has forgotten the user,
   * so each refused read is made once more, signed out. A sign-in that runs out later leads to the sign-in screen instead.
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
