export { BLEInstallerContainer as BLEInstallerScreen } from '../components/installer/BLEInstallerContainer';
