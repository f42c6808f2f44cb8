import type { ActiveLoginLink } from '@/backend_client';
import type { Mailbox } from './Mailbox';
import type { Passes } from './Passes';
import type { Tokens } from './Tokens';
import type { User } from './User';

/** All that the operator knows. Records stand here as they travel, once. */
export interface World {
  users: Map<number, User>;
  tokens: Tokens;
  passes: Passes;
  mailbox: Mailbox;
  /** By the device that asked for it. */
  loginLinks: Map<string, ActiveLoginLink>;
  /** For whatever comes to be while the server runs. */
  nextId: () => number;
}
