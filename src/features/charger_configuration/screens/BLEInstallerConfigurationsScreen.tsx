export { BLEInstallerConfigurationsContainer as BLEInstallerConfigurationsScreen } from '../components/installer/BLEInstallerConfigurationsContainer';
