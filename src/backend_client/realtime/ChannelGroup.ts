/*
 * Keeps one subscription for each channel name and passes joining, listening and leaving on to the
 * transport.
 */
import type { RealtimeTransport } from './RealtimeTransport';
import { type Operations, type Subscription, subscriptionOf } from './Subscription';

/** The joined channels of one kind, each with one subscription however often it is asked for. */
export class ChannelGroup<Table extends Operations> {
  private readonly subscriptions = new Map<string, Subscription<Table>>();

  constructor(
    private readonly transport: RealtimeTransport,
    private readonly operations: Table,
    private readonly isPrivate: boolean,
  ) {}

  subscribe(name: string): Subscription<Table> {
    // A second subscription would have handlers of its own beside the first one's, and each event
    // would then be handled twice.
    const known = this.subscriptions.get(name);
    if (known) return known;
    const channel = { name, isPrivate: this.isPrivate };
    this.transport.join(channel);
    const subscription = subscriptionOf(this.operations, (event, handler) =>
      this.transport.listen(channel, event, handler),
    );
    this.subscriptions.set(name, subscription);
    return subscription;
  }

  leave(name: string): void {
    // An unknown name does nothing. After leaving, the next subscribe joins again and starts
    // without handlers.
    if (this.subscriptions.delete(name)) this.transport.leave({ name, isPrivate: this.isPrivate });
  }

  leaveAll(prefix = ''): void {
    // Deleting the current name from a Map while going through its keys skips none of the others.
    for (const name of this.subscriptions.keys()) {
      if (name.startsWith(prefix)) this.leave(name);
    }
  }
}
