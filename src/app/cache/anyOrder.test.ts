import { configureStore } from '@reduxjs/toolkit';

import type { AppDispatch } from '../state/AppDispatch';
import { api } from './api';
import { fromBackend } from './fromBackend';
import { nextTurn } from './news';
import { tell } from './tell';

jest.mock('../backend/mobileSdk', () => ({ getMobileSDK: () => ({ until: () => ({}) }) }));

/** After a change to how news are kept, play more: `ORDERS=20000 npx jest anyOrder`. */
const ORDERS = Number(process.env.ORDERS ?? 200);

/** Each thing with the number of its latest change. */
type Things = Record<string, number>;
type Change = (things: Things) => Things;

/** The reads that the backend has yet to answer. */
const asked: ((things: Things) => void)[] = [];
const { getThings } = api.injectEndpoints({
  endpoints: (build) => ({
    getThings: build.query<Things, void>({
      queryFn: fromBackend(() => new Promise<Things>((resolve) => asked.push(resolve))),
    }),
  }),
}).endpoints;

const store = configureStore({
  reducer: { api: api.reducer },
  middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }).concat(api.middleware),
});
const dispatch = store.dispatch as unknown as AppDispatch;
const selectThings = getThings.select();
const shown = () => selectThings(store.getState() as never).data;
const told = (change: Change, when?: Parameters<typeof tell<void, Things>>[3]) =>
  dispatch(tell(getThings, undefined, change, when));

const play = async (seed: number) => {
  let state = seed;
  const random = (below: number) => {
    state = (state * 48_271) % 2_147_483_647;
    return state % below;
  };
  let backend: Things = { announced: 0 };
  let changes = 0;
  const announcements: Things[] = [];
  const heard: Things = {};

  const put =
    (news: Things): Change =>
    (things) => ({ ...things, ...news });
  const make = (thing: string): Things => {
    const news = { [thing]: (changes += 1) };
    backend = { ...backend, ...news };
    if (thing === 'announced') announcements.push(news);
    return news;
  };

  async function* reads() {
    for (let count = 0; count < 3; count += 1) {
      // The cache drops answers that are out of use. An earlier read may still be under way then.
      if (random(4) === 0)
        dispatch(api.internalActions.removeQueryResult({ queryCacheKey: 'getThings(undefined)' as never }));
      const reading = dispatch(getThings.initiate(undefined, { forceRefetch: true }));
      const answer = asked.pop();
      // Only reads tell of this change.
      if (answer) make('read');
      yield;
      // This read has joined the one that was under way.
      if (!answer) continue;
      const things = backend;
      yield;
      answer(things);
      yield await reading;
    }
  }
  async function* readsOfAnother() {
    for (let count = 0; count < 3; count += 1) {
      const readAt = nextTurn();
      yield;
      const things = backend;
      const { announced = 0 } = things;
      yield;
      yield told(random(2) > 0 ? put({ announced }) : () => things, { readAt });
    }
  }
  async function* changesElsewhere() {
    for (let count = 0; count < 4; count += 1) yield make('announced');
  }
  async function* events() {
    while (running.length > 1 || announcements.length > 0) {
      const news = announcements.shift();
      if (news) {
        Object.assign(heard, news);
        told(put(news));
      }
      yield;
    }
  }
  async function* ownChanges() {
    for (let count = 0; count < 4; count += 1) {
      const askedAt = nextTurn();
      yield;
      const news = make(random(2) > 0 ? 'announced' : 'answered');
      yield;
      yield told(put(news), { askedAt });
    }
  }
  /** Two changes of the same thing at a time, which the backend takes one after the other. */
  async function* earlyChanges() {
    for (let count = 0; count < 2; count += 1) {
      const sent = ['first', 'second'].map(() => {
        const news = { early: (changes += 1) };
        let end = (_isMade: boolean) => {};
        const until = new Promise<boolean>((resolve) => (end = resolve)).then((isMade) => {
          if (!isMade) throw new Error('Refused');
        });
        told(put(news), { until });
        return { news, until, end };
      });
      for (const { news, until, end } of sent) {
        yield;
        const isMade = random(2) > 0;
        if (isMade) backend = { ...backend, ...news };
        yield;
        end(isMade);
        yield await until.catch(() => undefined);
      }
    }
  }
  const running: AsyncGenerator[] = [
    reads(),
    reads(),
    readsOfAnother(),
    changesElsewhere(),
    events(),
    ownChanges(),
    earlyChanges(),
  ];
  while (running.length > 0) {
    const next = random(running.length);
    if ((await running[next]?.next())?.done) running.splice(next, 1);
    const { announced = Infinity } = shown() ?? {};
    if (announced < (heard.announced ?? 0)) return { seed, takenBack: heard };
  }
  return { seed, shown: shown(), backend };
};

test(
  'whatever overtakes what, nothing heard is taken back, and the cache ends as the backend has it',
  async () => {
    for (let seed = 1; seed <= ORDERS; seed += 1) {
      dispatch(api.util.resetApiState());
      const end = await play(seed);
      expect(end).toEqual({ seed, shown: end.backend, backend: end.backend });
    }
    dispatch(api.util.resetApiState());
  },
  10_000 + ORDERS * 20,
);
