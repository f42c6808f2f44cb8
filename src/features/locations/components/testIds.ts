/** How UI automation finds the elements of the charging screens. */
export const EnterIdTestIds = {
  EnterIdInput: 'enter-id-container-evse-input',
  ContinueButton: 'enter-id-container-continue-button',
  BackButton: 'enter-id-container-back-button',
  CancelButton: 'enter-id-container-cancel-button',
  GoToAppSettingsButton: 'enter-id-container-go-to-app-settings-button',
} as const;

export const StartSessionTestIds = {
  ChargePointName: 'start-session-container-charge-point-name',
  ChargePointNameTitle: 'start-session-container-charge-point-name-title',
  EvseDetails: 'start-session-container-evse-details',
  EvseId: 'start-session-container-evse-id',
  EvseIdDescription: 'start-session-container-evse-id-description',
  EvseLabel: 'start-session-container-evse-label',
  EvseLabelTitle: 'start-session-container-evse-label-title',
  ReserveButton: 'start-session-container-reserve-button',
  StartChargingButton: 'start-session-container-start-charging-button',
  BackButton: 'start-session-container-back-button',
} as const;

export const ReservationTestIds = {
  ReservationTimer: 'reservation-container-timer',
  CancelReservationButton: 'reservation-container-cancel-button',
  ReservationStatus: 'reservation-container-status',
  ChargePointDetails: 'reservation-container-charge-point-details',
  ReservingTab: 'home-tabs-reserving-tab',
  ReservationWaitAlert: 'reservation-container-wait-alert',
  ReservationRestrictionAlert: 'reservation-container-restriction-alert',
} as const;

export const ChargingTestIds = {
  LocationName: 'charging-container-location-name',
  ChargingStatus: 'charging-container-status',
  ChargingPower: 'charging-container-power',
  ChargingEnergy: 'charging-container-energy',
  ChargingDuration: 'charging-container-duration',
  ChargingAmount: 'charging-container-amount',
  EndChargingButton: 'charging-container-end-button',
} as const;

export const SessionSummaryTestIds = {
  SummaryTitle: 'session-summary-container-title',
  SessionDuration: 'session-summary-container-duration',
  SessionEnergy: 'session-summary-container-energy',
  SessionCost: 'session-summary-container-cost',
  DownloadReceiptButton: 'session-summary-container-download-receipt-button',
  BackToHomeButton: 'session-summary-container-back-home-button',
} as const;

/** @public */
export const HomeTestIds = {
  StartSessionButton: 'home-container-start-session-button',
} as const;

/** @public */
export const PublicChargingTestIds = {
  StartSessionButton: 'public-charging-start-session-button',
} as const;

export const EVSETestIds = {
  Header: 'evse-header',
  HeaderTitle: 'evse-header-title',
  HeaderDescription: 'evse-header-description',
  HeaderPower: 'evse-header-power',
  ConnectorStack: 'evse-connector-stack',
  ConnectorBox: 'evse-connector-box',
  StatusPricingRow: 'evse-status-pricing-row',
  Status: 'evse-status',
  StatusIcon: 'evse-status-icon',
  StatusText: 'evse-status-text',
  Pricing: 'evse-pricing',
  PricingText: 'evse-pricing-text',
  SessionInfoRow: 'evse-session-info-row',
  SessionInfo: 'evse-session-info',
  SessionInfoFallback: 'evse-session-info-fallback',
} as const;
