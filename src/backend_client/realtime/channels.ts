import type { TextOf } from '../enumeration';

export const PublicChannels = Object.freeze({ Locations: 'locations', Display: 'displays' } as const);
export type PublicChannels = TextOf<typeof PublicChannels>;

export const PrivateChannels = Object.freeze({ User: 'user.{userId}' } as const);
export type PrivateChannels = TextOf<typeof PrivateChannels>;

/** Kinds of channels of which there are many, each with a name of its own. */
export const DynamicChannels = Object.freeze({ BleInstaller: 'bleInstaller' } as const);
export type DynamicChannels = TextOf<typeof DynamicChannels>;
