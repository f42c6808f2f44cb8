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
  /** With a margin of `padding` on each side. */
  fitTo: (points: Position[], padding: number) => void;
}

export interface MapLook {
  isDark: boolean;
  showsBusinesses: boolean;
  /** Drawn in place of the provider's borders and names. */
  outline?: readonly Position[];
  /** Of the browser's map; without one it draws land and borders only. */
  styleUrl?: string;
}

export interface MapViewProps {
  ref?: Ref<MapCamera>;
  initialRegion: MapRegion;
  look: MapLook;
  minZoom: number;
  maxZoom: number;
  rotateEnabled?: boolean;
  /** Gets a dot. */
  userPosition?: Position;
  onReady?: () => void;
  /** In place of `onReady`, where no map can be drawn. */
  onUnavailable?: () => void;
  /** When the camera has come to rest, and once at first. */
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
  /** A picture that shows above it after a press. */
  callout?: Callout;
  /** Phones take one picture of it: a new look needs a new key. */
  children: ReactNode;
}
