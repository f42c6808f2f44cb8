import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

import { useLater } from '../later_code/useLater';
import type { DrawnMap } from './browser/drawMap';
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

/** Fetches the map's code ahead of its first use; what fails now is tried again then. */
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
      // Back in sight, a map shows what it has shown.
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
      // By hand: also with the wheel or the keys.
      made.map.on('movestart', ({ originalEvent }) => originalEvent && latest().onPanDrag?.());
      made.map.on('click', ({ lngLat }) => latest().onPress?.({ latitude: lngLat.lat, longitude: lngLat.wrap().lng }));
      setDrawn(made);
      settle();
    };
    const sizes = new ResizeObserver(() => {
      // Under another screen it has no size, and a region would give no zoom.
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

  // By now the camera answers.
  useEffect(() => {
    if (drawn) latest().onReady?.();
  }, [drawn]);

  useEffect(() => {
    const interest = new AbortController();
    drawn?.showLook(look, interest.signal).catch(() => undefined);
    return () => interest.abort();
  }, [drawn, look]);

  return (
    <div ref={container} data-testid={testID} style={{ position: 'absolute', inset: 0, isolation: 'isolate' }}>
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
