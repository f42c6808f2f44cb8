export type { Endpoint, Method } from './endpoints/endpoint';
export { areas } from './endpoints/areas';
export * from './enumeration';
export * from './enumerations';
export { backendClock } from './http/backendClock';
export { type ClientErrorType, HttpError, isHttpError } from './http/HttpError';
export type {
  BroadcastUpdates,
  DynamicSubscription,
  PrivateSubscription,
  PublicSubscription,
} from './realtime/BroadcastUpdates';
export * from './realtime/channels';
export type * from './realtime/eventPayloads';
export * from './realtime/events';
export type * from './records/cards';
export type * from './records/content';
export type * from './records/errors';
export type * from './records/forms';
export type * from './records/home_charging';
export type * from './records/installer';
export type * from './records/locations';
export type * from './records/money';
export type * from './records/profile';
export type * from './records/sessions';
export type * from './records/settings';
export type * from './records/start_up';
export type * from './records/subscriptions';
export type * from './records/tariffs';
export { SDK, SDK as default } from './SDK';
export * from './tariff_vocabulary';
export type { AuthToken } from './token/OAuth2Client';
