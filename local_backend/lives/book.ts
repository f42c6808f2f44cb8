import type { Backend } from '../Backend';
import type { Charge } from '../world/Charge';
import type { User } from '../world/User';

/** Writes a charge into the books. The caller may later change the outcome of the returned line. */
export const book = ({ world }: Backend, user: User, charge: Omit<Charge, 'userId'>): Charge => {
  const line = { ...charge, userId: user.profile.id };
  world.books.push(line);
  return line;
};
