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

export const MapView = (props: MapViewProps) => {
  const { ref, look, userPosition, testID, children } = props;
  const code = useLater(() => import('./browser/drawMap'));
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
    const made = code.drawMap(element, latest());
    let told = '';
    const settle = () => {
      // Out of sight a map has no size; back in sight, it shows what it has shown.
      const region = made.region();
      if (element.clientWidth === 0 || told === JSON.stringify(region)) return;
      told = JSON.stringify(region);
      latest().onRegionSettled?.(region);
    };
    made.map.on('moveend', settle);
    // By hand: also with the wheel or the keys.
    made.map.on('movestart', ({ originalEvent }) => originalEvent && latest().onPanDrag?.());
    made.map.on('click', ({ lngLat }) => latest().onPress?.({ latitude: lngLat.lat, longitude: lngLat.wrap().lng }));
    const timer = setTimeout(() => {
      setDrawn(made);
      latest().onReady?.();
      settle();
    });
    return () => {
      clearTimeout(timer);
      made.map.remove();
    };
  }, [code]);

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
