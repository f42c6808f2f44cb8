export const MapFiltersTestIds = {
  ClearButton: 'map-filters-clear-button',
  ApplyButton: 'map-filters-apply-button',
  ScrollView: 'map-filters-scrollview',
} as const;

export const ConnectorTypesTestID = { Row: 'row', Connector: 'connector' } as const;
