export { SettingsContainer as default } from '../components/settings/SettingsContainer';
