/*
 * Gathers the folder's exports behind one import path, and puts the slice's reducer in a map under
 * the key `bleInstaller`.
 */
import { bleInstallerReducer } from './bleInstallerSlice';

export const reducers = { bleInstaller: bleInstallerReducer };

export * from './BLEInstallerEndpoints';
export * from './bleInstallerSlice';
export { BleInstallerChannelsService } from './BleInstallerChannelsService';
export { BleInstallerStorage } from './BleInstallerStorage';
export * from './findSmartChargingMode';
export { isWifiSetupSupported } from './isWifiSetupSupported';
export { isKrakenFlexManaged } from './isKrakenFlexManaged';
