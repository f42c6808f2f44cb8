import type { Clock } from '../Clock';
import { Mailbox } from '../world/Mailbox';
import { Passes } from '../world/Passes';
import { Tokens } from '../world/Tokens';
import type { World } from '../world/World';
import { drivers } from './drivers';

/** Ids below are the seeds' own, so that they stay the same between starts. */
const FIRST_FREE_ID = 900_001;

/** The demo operator as it stands at every start. */
export const createWorld = (clock: Clock, print: (line: string) => void): World => {
  let id = FIRST_FREE_ID;
  return {
    users: new Map(drivers().map((driver) => [driver.profile.id, driver])),
    tokens: new Tokens(clock.now),
    passes: new Passes(clock.now),
    mailbox: new Mailbox(print),
    loginLinks: new Map(),
    nextId: () => id++,
  };
};
