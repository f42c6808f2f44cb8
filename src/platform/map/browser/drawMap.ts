import {
  AttributionControl,
  LngLatBounds,
  Map,
  Marker,
  type MarkerOptions,
  type StyleSpecification,
} from 'maplibre-gl';

import type { MapCamera, MapLook, MapRegion, MapViewProps } from '../types';
import { plainStyle, SEA, withLook } from './styles';
import { unbroken } from './unbroken';

const TILE = 512;
/** The closest zoom for `fitTo`: two points side by side still show their street. */
const CLOSEST_FIT = 16;

// All that is used of the library's style sheet, which would hold up the app's start.
const CSS = `.maplibregl-map { overflow: hidden; direction: ltr }
  .maplibregl-canvas, .maplibregl-marker { position: absolute; left: 0; top: 0 }
  .maplibregl-marker { will-change: transform; cursor: pointer }
  .maplibregl-canvas-container { cursor: grab; user-select: none; touch-action: none }
  .maplibregl-ctrl-bottom-left { position: absolute; left: 0; bottom: 0; font: 10px sans-serif }
  [dir=rtl] .maplibregl-ctrl-bottom-left { left: auto; right: 0 }
  .maplibregl-ctrl-attrib { padding: 0 4px; color: CanvasText; background: Canvas; opacity: 0.8 } .maplibregl-ctrl-attrib a { color: inherit }
  .maplibregl-ctrl-attrib-button, .maplibregl-attrib-empty { display: none }`;
document.head.append(Object.assign(document.createElement('style'), { textContent: CSS }));

const cameraOf = ({ latitude, longitude, longitudeDelta }: MapRegion, width: number) => ({
  center: { lat: latitude, lng: longitude },
  zoom: Math.log2((360 * width) / (TILE * longitudeDelta)),
});

/** The container must have a size at first. Out of sight it has none; the map then goes by its last size. */
export const drawMap = (
  container: HTMLElement,
  { initialRegion, minZoom, maxZoom, rotateEnabled = false, look }: MapViewProps,
) => {
  let width = container.clientWidth;
  const map = new Map({
    container,
    trackResize: false,
    style: withLook(plainStyle(look.isDark), look),
    ...cameraOf(initialRegion, width),
    // The browser's tiles are twice as wide as a phone's.
    minZoom: minZoom - 1,
    maxZoom: maxZoom - 1,
    maxPitch: 0,
    dragRotate: rotateEnabled,
    attributionControl: false,
  });
  map.addControl(new AttributionControl({ compact: false }), 'bottom-left');
  if (!rotateEnabled) map.touchZoomRotate.disableRotation();
  map.on('sourcedata', ({ sourceId, isSourceLoaded }) => {
    if (sourceId === 'land' && isSourceLoaded && map.getLayer(SEA)) map.setLayoutProperty(SEA, 'visibility', 'visible');
  });
  // A tile that doesn't arrive leaves a gap, but no error.
  map.on('error', () => undefined);
  // Safari brings a left page back with an empty canvas.
  const redraw = ({ persisted }: PageTransitionEvent) => persisted && map.redraw();
  addEventListener('pageshow', redraw);
  map.on('remove', () => removeEventListener('pageshow', redraw));

  const camera: MapCamera = {
    animateToRegion: (region, duration = 500) => void map.easeTo({ ...cameraOf(region, width), duration }),
    fitTo: (points, padding) => {
      const bounds = new LngLatBounds();
      const places = points.map(({ latitude, longitude }) => [longitude, latitude]);
      for (const [longitude = 0, latitude = 0] of unbroken(places)) bounds.extend([longitude, latitude]);
      map.fitBounds(bounds, { padding, maxZoom: CLOSEST_FIT - 1, duration: 500, linear: true });
    },
  };

  const resize = () => {
    width = container.clientWidth;
    // A resized canvas is empty until it is drawn again.
    map.resize().redraw();
  };

  const region = (): MapRegion => {
    const bounds = map.getBounds();
    const { lat: latitude, lng: longitude } = bounds.getCenter().wrap();
    return {
      latitude,
      longitude,
      latitudeDelta: bounds.getNorth() - bounds.getSouth(),
      longitudeDelta: bounds.getEast() - bounds.getWest(),
    };
  };

  /** Land and borders stand until the provider's style is there, and for good when it can't be reached. */
  const showLook = async (shown: MapLook, signal: AbortSignal) => {
    const show = (style: StyleSpecification) => signal.aborted || map.setStyle(withLook(style, shown), { diff: false });
    if (shown !== look) show(plainStyle(shown.isDark));
    if (!shown.styleUrl) return;
    const answer = await fetch(shown.styleUrl);
    if (answer.ok) show((await answer.json()) as StyleSpecification);
  };

  return { map, camera, resize, region, showLook, newMarker: (options: MarkerOptions) => new Marker(options) };
};

export type DrawnMap = ReturnType<typeof drawMap>;
