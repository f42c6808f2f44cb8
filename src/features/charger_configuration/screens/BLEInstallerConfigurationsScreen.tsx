export { BLEInstallerConfigurationsContainer as default } from '../components/installer/BLEInstallerConfigurationsContainer';
