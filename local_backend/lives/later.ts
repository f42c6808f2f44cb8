import type { Backend } from '../Backend';
import type { Session } from '../world/Session';

/** The next step of a session's life; it waits while a test holds sessions in their status. */
export const later = ({ clock, world }: Backend, session: Session, seconds: number, step: () => void): void => {
  const proceed = (): void => {
    if (world.held.statuses.includes(session.record.status)) world.held.steps.push(proceed);
    else step();
  };
  clock.after(seconds, proceed);
};
