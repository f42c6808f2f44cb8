import type { areas } from '@/backend_client/endpoints/areas';
import type { Backend } from '../Backend';
import type { User } from '../world/User';
import type { Call } from './Call';
import type { Page } from './Page';
import { Refusal } from './Refusal';

type Areas = typeof areas;
type Merged<Union> = (Union extends unknown ? (each: Union) => void : never) extends (all: infer All) => void
  ? All
  : never;

/** Every request that the client can make, by its method's name. */
type Endpoints = Merged<Areas[keyof Areas]>;
type AnswerTo<Row> = Row extends { call?: (...argument: never[]) => Promise<infer Answer> } ? Answer : never;

export type Answerer<Answer> = (call: Call, backend: Backend) => Answer | Page | Promise<Answer | Page>;

/** Who answers what: with the very records that the client promises to the app. */
export type Answers = { [Name in keyof Endpoints]: Answerer<AnswerTo<Endpoints[Name]>> };

/** Without a valid token the answer is 401, which means nothing else. */
export const forUser =
  <Answer>(
    answer: (call: Call & { user: User }, backend: Backend) => Answer | Page | Promise<Answer | Page>,
  ): Answerer<Answer> =>
  (call, backend) => {
    if (!call.user) throw new Refusal(401, 'Please sign in.');
    return answer({ ...call, user: call.user }, backend);
  };

/** For visitors too, who are told something else: who comes with a token that has ended is none, and is to refresh it. */
export const forAnyone =
  <Answer>(answer: Answerer<Answer>): Answerer<Answer> =>
  (call, backend) => {
    if (!call.user && call.headers.authorization) throw new Refusal(401, 'Please sign in.');
    return answer(call, backend);
  };
