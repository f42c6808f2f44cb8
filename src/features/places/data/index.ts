export * from './MapPlacesEndpoints';
