import { embeddedWebAppReducer } from './embeddedWebAppSlice';

export const reducers = { embeddedWebApp: embeddedWebAppReducer };

export * from './EmbeddedWebAppEndpoints';
export * from './embeddedWebAppSlice';
export { openingFailure } from './openingFailure';
export * from './pageAddresses';
export { selectAppToTrigger } from './selectAppToTrigger';
export * from './triggerRules';
