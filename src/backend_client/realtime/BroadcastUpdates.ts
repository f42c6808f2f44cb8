/*
 * Gives the rest of the client one entrance to the backend's events. Three channel groups, for
 * public, user and installer channels, share a single transport, so one connection carries all of
 * them. A subscribe call builds the full channel name and gets a subscription from its group; the
 * handlers registered there receive payloads that passed their shape check. The groups keep their
 * subscriptions through disconnect(), so subscribing isn't tied to being connected.
 */
import { ChannelGroup } from './ChannelGroup';
import type { DynamicChannels, PrivateChannels, PublicChannels } from './channels';
import { EchoTransport } from './EchoTransport';
import { installerOperations, publicOperations, userOperations } from './listenOperations';
import type { RealtimeTransport } from './RealtimeTransport';
import type { Subscription } from './Subscription';

export interface RealtimeSettings {
  /** The beginning of all the operator's channel names. */
  channel: string;
  /** Address of the realtime service. */
  endpoint: string;
}

/**
 * Derived from the operation table: a new entry in publicOperations becomes a method of this type
 * without a change here.
 */
export type PublicSubscription = Subscription<typeof publicOperations>;
export type PrivateSubscription = Subscription<typeof userOperations>;
export type DynamicSubscription = Subscription<typeof installerOperations>;

/** Brings the backend's events: subscribe to a channel, then register a handler for each event. */
export class BroadcastUpdates {
  private readonly prefix: string;
  private readonly transport: RealtimeTransport;
  private readonly publicChannels: ChannelGroup<typeof publicOperations>;
  private readonly userChannels: ChannelGroup<typeof userOperations>;
  private readonly installerChannels: ChannelGroup<typeof installerOperations>;
  /**
   * The transport keeps a single listener, so this set is what lets several callers listen at
   * once.
   */
  private readonly listeners = new Set<(wasLost: boolean) => void>();

  constructor({ channel, endpoint }: RealtimeSettings, transport: RealtimeTransport = new EchoTransport(endpoint)) {
    this.prefix = channel;
    this.transport = transport;
    this.publicChannels = new ChannelGroup(transport, publicOperations, false);
    this.userChannels = new ChannelGroup(transport, userOperations, true);
    this.installerChannels = new ChannelGroup(transport, installerOperations, true);
  }

  setHeaders(headers: Record<string, string>): void {
    this.transport.setHeaders(headers);
  }

  enableDebug(isEnabled: boolean): void {
    this.transport.enableDebug(isEnabled);
  }

  /** Runs when a lost connection is back. */
  onComeback(check: () => Promise<void>): void {
    this.transport.onComeback(check);
  }

  /** Runs whenever events arrive again: at the start, on return to the app, after a loss. Returns how to stop that. */
  onListening(listener: (wasLost: boolean) => void): () => void {
    // Being a set, it holds a function once even if it is added twice, and the first stop then
    // ends it for both callers. The transport's one slot is filled anew on each call, with a
    // function that reads this same set, so earlier listeners stay.
    this.listeners.add(listener);
    this.transport.onListening((wasLost) => this.listeners.forEach((each) => each(wasLost)));
    return () => void this.listeners.delete(listener);
  }

  connect(): void {
    this.transport.connect();
  }

  disconnect(): void {
    this.transport.disconnect();
  }

  /**
   * Nothing is put between prefix and channel, so a separator has to be part of the setting: "op."
   * gives "op.locations".
   */
  subscribeToChannel(channel: PublicChannels): PublicSubscription {
    return this.publicChannels.subscribe(this.prefix + channel);
  }

  subscribeToPrivateChannel(channel: PrivateChannels, userId: number | string): PrivateSubscription {
    // With prefix "op." and user 42, "user.{userId}" becomes "op.user.42".
    return this.userChannels.subscribe(this.prefix + channel.replace('{userId}', String(userId)));
  }

  /**
   * Takes no user id because the group remembers the full names that it joined.
   */
  leavePrivateChannel(): void {
    this.userChannels.leaveAll();
  }

  subscribeToDynamicChannel(channel: DynamicChannels, name: string): DynamicSubscription {
    return this.installerChannels.subscribe(`${this.prefix}${channel}.${name}`);
  }

  /**
   * Must build the name exactly as subscribeToDynamicChannel does, or the group doesn't find the
   * subscription and nothing is left.
   */
  unsubscribeFromDynamicChannel(channel: DynamicChannels, name: string): void {
    this.installerChannels.leave(`${this.prefix}${channel}.${name}`);
  }

  leaveDynamicChannels(channel: DynamicChannels): void {
    // The closing dot keeps kinds apart: "op.bleInstaller." matches "op.bleInstaller.7" but no
    // kind whose name merely begins with the same letters.
    this.installerChannels.leaveAll(`${this.prefix}${channel}.`);
  }
}
