export { BLEInstallerContainer as default } from '../components/installer/BLEInstallerContainer';
