import type { Map, Marker, MarkerOptions } from 'maplibre-gl';
import { createContext } from 'react';

/** What a marker needs of the map that it stands on. The map's code is loaded later than the markers'. */
export const MapContext = createContext<{ map: Map; newMarker: (options: MarkerOptions) => Marker } | null>(null);
