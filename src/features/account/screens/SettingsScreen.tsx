export { SettingsContainer as SettingsScreen } from '../components/settings/SettingsContainer';
