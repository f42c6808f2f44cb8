import { setTimeout as pass } from 'node:timers/promises';

import { openApp, type TestApp } from '../../../test/openApp';
import { api } from './api';
import { forgetAnswers } from './forgetAnswers';
import { LocationApiTag } from './tags';

const answers: ((user: string) => void)[] = [];
const ask = async () => ({ data: await new Promise<string>((resolve) => answers.push(resolve)) });

const { getOwn, getOfEveryone } = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getOwn: build.query<string, number>({ queryFn: ask }),
    getOfEveryone: build.query<string, void>({
      queryFn: ask,
      providesTags: [LocationApiTag.Filters],
      extraOptions: { outlastsUser: true },
    }),
  }),
}).endpoints;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

const answerAll = async (user: string) => {
  answers.splice(0).forEach((answer) => answer(user));
  await pass(10);
};
const held = () => {
  const state = app.store.getState();
  return [getOwn.select(1)(state).data, getOwn.select(2)(state).data, getOfEveryone.select()(state).data];
};

test('once a user has left, none of their answers stays or still arrives', async () => {
  const { dispatch } = app.store;
  void dispatch(getOwn.initiate(1));
  await answerAll('Anna');
  void dispatch(getOwn.initiate(2));
  void dispatch(getOfEveryone.initiate());
  dispatch(forgetAnswers());
  await answerAll('Anna');
  expect(held()).toEqual([undefined, undefined, 'Anna']);

  void dispatch(getOwn.initiate(1));
  void dispatch(getOwn.initiate(2));
  await answerAll('Ben');
  expect(held().slice(0, 2)).toEqual(['Ben', 'Ben']);
});
