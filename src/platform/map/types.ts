import type { ReactNode, Ref } from 'react';

import type { Position } from '../geolocation/types';

/** A part of the map, by its centre and its height and width in degrees. */
export interface MapRegion extends Position {
  latitudeDelta: number;
  /** Phones make it negative when the 180th meridian lies within. */
  longitudeDelta: number;
}

export interface MapCamera {
  animateToRegion: (region: MapRegion, milliseconds?: number) => void;
  /** Moves the map so that all points are in view, with a margin of `padding` on each side. */
  fitTo: (points: Position[], padding: number) => void;
}

export interface MapLook {
  isDark: boolean;
  showsBusinesses: boolean;
  /** An area whose border the map draws, in place of the provider's borders and names. */
  outline?: readonly Position[];
  /** The style of the browser's map; without it the map shows land and borders only. */
  styleUrl?: string;
}

export interface MapViewProps {
  ref?: Ref<MapCamera>;
  initialRegion: MapRegion;
  look: MapLook;
  minZoom: number;
  maxZoom: number;
  rotateEnabled?: boolean;
  /** Marked by a dot. */
  userPosition?: Position;
  onReady?: () => void;
  /** In place of `onReady`, where no map can be drawn. */
  onUnavailable?: () => void;
  /** Called when the camera has come to rest, and once at first. */
  onRegionSettled?: (region: MapRegion) => void;
  onPress?: (position: Position) => void;
  onPanDrag?: () => void;
  testID?: string;
  /** Markers. */
  children?: ReactNode;
}

export interface Callout {
  imageUri: string;
  backgroundColor: string;
  borderColor: string;
  borderRadius: number;
}

export const CALLOUT_SIZE = { width: 172, height: 111 };

export interface MapMarkerProps extends Position {
  /** Which point of the drawing lies on the place. */
  anchor: 'center' | 'bottom';
  /** For screen readers. */
  label: string;
  zIndex?: number;
  onPress?: () => void;
  /** Makes it draggable. */
  onDragEnd?: (position: Position) => void;
  /** A picture that shows above the marker after a press. */
  callout?: Callout;
  /** Phones take one picture of the drawing: a new look needs a new key. */
  children: ReactNode;
}
