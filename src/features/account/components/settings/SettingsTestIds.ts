export const SettingsTestIds = {
  UserSettingsLanguage: 'user-profile-settings-language-switcher',
  ErrorDebugModeToggle: 'settings-form-error-debug-mode-toggle',
} as const;
