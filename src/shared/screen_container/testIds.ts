export const ScreenContainerTestIds = Object.freeze({ ScrollView: 'screen-container-scroll-view' } as const);

export const HomeTabsNavigationTestIds = Object.freeze({
  FindCharger: 'home-tabs-find-charger',
  ScanQr: 'home-tabs-scan-qr',
  ReservingTab: 'home-tabs-reserving-tab',
  ActiveSession: 'home-tabs-active-session',
  Help: 'home-tabs-help',
} as const);

export const MapDrawerHeaderTestIds = Object.freeze({
  OpenHomeDrawerButton: 'public-charging-open-home-drawer',
  OpenFiltersDrawerButton: 'public-charging-open-filters-drawer',
  BackButton: 'home-drawer-back-button',
  Title: 'home-drawer-title',
  Header: 'screen-header-container',
} as const);

export const LoggedInUserMenuContentTestIds = Object.freeze({
  ProfileItem: 'logged-in-user-menu-content-profile-item',
  Settings: 'logged-in-user-menu-content-settings-item',
  // Misspelt on purpose: automated tests in the field know it so.
  PaymentMethod: 'logged-in-user-menu-content-peyment-method-item',
  MyBalance: 'logged-in-user-menu-content-my-balance-item',
} as const);
