export const MapSearchTestID = Object.freeze({
  SearchField: 'SearchField',
  AutoCompleteDropdown: 'AutoCompleteDropdown',
} as const);
