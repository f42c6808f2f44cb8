export const MapTestID = {
  NO_LOCATION_PERMISSION_TOAST: 'no-location-permission',
  NativeMapView: 'public-charging-map-view',
  LocateButton: 'map-locate-button',
} as const;

export const MarkerTestID = { MARKER_PREFIX: 'marker-' } as const;
