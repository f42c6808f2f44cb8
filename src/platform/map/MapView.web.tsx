import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';

import { useLater } from '../later_code/useLater';
import type { DrawnMap } from './browser/drawMap';
import { mapColours } from './browser/mapColours';
import { MapContext } from './browser/MapContext';
import { MapMarker } from './MapMarker';
import type { MapViewProps } from './types';

const DOT = {
  width: 14,
  height: 14,
  borderRadius: 10,
  border: '3px solid white',
  background: '#1a73e8',
  boxShadow: '0 0 0 6px #1a73e833',
};

const loadCode = () => import('./browser/drawMap');
let preparedCode: Awaited<ReturnType<typeof loadCode>> | undefined;

/** Fetches the map's code ahead of its first use. If that fails, the first use tries again. */
export const prepareMap = (): void =>
  void loadCode().then(
    (code) => (preparedCode = code),
    () => undefined,
  );

export const MapView = (props: MapViewProps) => {
  const { ref, look, userPosition, testID, children } = props;
  const code = useLater(loadCode, preparedCode);
  const container = useRef<HTMLDivElement>(null);
  const [drawn, setDrawn] = useState<DrawnMap | null>(null);
  useImperativeHandle(ref, () => ({
    animateToRegion: (region, milliseconds) => drawn?.camera.animateToRegion(region, milliseconds),
    fitTo: (points, padding) => drawn?.camera.fitTo(points, padding),
  }));

  const latest = useEffectEvent(() => props);
  useEffect(() => {
    const element = container.current;
    if (!code || !element) return;
    let made: DrawnMap | undefined;
    let told = '';
    const settle = () => {
      // A map that comes back into sight still shows the region that was told last.
      const region = made?.region();
      if (!region || told === JSON.stringify(region)) return;
      told = JSON.stringify(region);
      latest().onRegionSettled?.(region);
    };
    const draw = () => {
      try {
        made = code.drawMap(element, latest());
      } catch {
        // The browser has no WebGL.
        sizes.disconnect();
        return latest().onUnavailable?.();
      }
      made.map.on('moveend', settle);
      // Only movements by the user have an original event: by hand, wheel or keys.
      made.map.on('movestart', ({ originalEvent }) => originalEvent && latest().onPanDrag?.());
      made.map.on('click', ({ lngLat }) => latest().onPress?.({ latitude: lngLat.lat, longitude: lngLat.wrap().lng }));
      setDrawn(made);
      settle();
    };
    const sizes = new ResizeObserver(() => {
      // A map under another screen has no size, and no zoom could be worked out for its region.
      if (element.clientWidth === 0 || element.clientHeight === 0) return;
      if (made) made.resize();
      else draw();
    });
    sizes.observe(element);
    return () => {
      sizes.disconnect();
      made?.map.remove();
    };
  }, [code]);

  // From here on `ref` moves the map.
  useLayoutEffect(() => {
    if (drawn) latest().onReady?.();
  }, [drawn]);

  useEffect(() => {
    const interest = new AbortController();
    drawn?.showLook(look, interest.signal).catch(() => undefined);
    return () => interest.abort();
  }, [drawn, look]);

  return (
    <div
      ref={container}
      data-testid={testID}
      style={{
        position: 'absolute',
        inset: 0,
        isolation: 'isolate',
        background: mapColours(look.isDark).land,
        colorScheme: look.isDark ? 'dark' : 'light',
      }}
    >
      {drawn && (
        <MapContext value={drawn}>
          {userPosition && (
            <MapMarker {...userPosition} anchor="center" label="">
              <div data-testid="user-position" style={DOT} />
            </MapMarker>
          )}
          {children}
        </MapContext>
      )}
    </div>
  );
};
