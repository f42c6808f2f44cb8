interface Corner {
  latitude: number;
  longitude: number;
}

/** The visible map, by two of its corners. */
export interface MapBoundaries {
  northEast: Corner;
  southWest: Corner;
}

/** The visible map, by its centre and its height and width in degrees. */
export interface MapRegion {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  /** Negative when the 180th meridian lies within. */
  longitudeDelta: number;
}
