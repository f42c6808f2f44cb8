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

/** The functions that answer the requests, with the same records that the client promises to the app. */
export type Answers = { [Name in keyof Endpoints]: Answerer<AnswerTo<Endpoints[Name]>> };

/** For signed-in users only. The status 401 always means that the token isn't valid. */
export const forUser =
  <Answer>(
    answer: (call: Call & { user: User }, backend: Backend) => Answer | Page | Promise<Answer | Page>,
  ): Answerer<Answer> =>
  (call, backend) => {
    if (!call.user) throw new Refusal(401, 'Please sign in.');
    return answer({ ...call, user: call.user }, backend);
  };

/** For visitors too. An expired token is refused all the same: its user gets another answer than a visitor. */
export const forAnyone =
  <Answer>(answer: Answerer<Answer>): Answerer<Answer> =>
  (call, backend) => {
    if (!call.user && call.headers.authorization) throw new Refusal(401, 'Please sign in.');
    return answer(call, backend);
  };
