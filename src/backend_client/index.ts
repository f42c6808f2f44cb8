export type { Endpoint, Method } from './endpoints/endpoint';
export { areas } from './endpoints/areas';
export * from './enumeration';
export * from './enumerations';
export { type ClientErrorType, HttpError, isHttpError } from './HttpError';
export type { AuthToken } from './OAuth2Client';
export type {
  BroadcastUpdates,
  DynamicSubscription,
  PrivateSubscription,
  PublicSubscription,
} from './realtime/BroadcastUpdates';
export * from './realtime/channels';
export * from './realtime/events';
export type * from './records/account';
export type * from './records/charging';
export type * from './records/forms';
export { SDK, SDK as default } from './SDK';
export * from './tariff_vocabulary';
