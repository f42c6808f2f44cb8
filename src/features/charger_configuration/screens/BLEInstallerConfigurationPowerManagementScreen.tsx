export { BLEInstallerConfigurationPowerManagementContainer as default } from '../components/installer/BLEInstallerConfigurationPowerManagementContainer';
