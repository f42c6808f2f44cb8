import { buildConfiguration } from '@brand/buildConfiguration';

/** Testers' builds show what drivers never see. */
export const isQAEnvironment = buildConfiguration.backendConfiguration.environment === 'qa';
/** @alias */
export const isDevOrQaEnvironment = isQAEnvironment;
