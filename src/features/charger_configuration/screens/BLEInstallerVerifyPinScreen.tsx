export { BLEInstallerVerifyPinContainer as default } from '../components/installer/BLEInstallerVerifyPinContainer';
