import { use, useEffect, useEffectEvent, useState } from 'react';
import { createPortal } from 'react-dom';

import { MapContext } from './browser/MapContext';
import { CALLOUT_SIZE, type MapMarkerProps } from './types';

const CALLOUT = {
  ...CALLOUT_SIZE,
  position: 'absolute',
  bottom: 'calc(100% + 10px)',
  left: `calc(50% - ${CALLOUT_SIZE.width / 2}px)`,
  objectFit: 'contain',
  border: '1px solid',
} as const;

export const MapMarker = ({
  latitude,
  longitude,
  anchor,
  label,
  zIndex,
  onPress,
  onDragEnd,
  callout,
  children,
}: MapMarkerProps) => {
  const drawn = use(MapContext);
  const [element] = useState(() => document.createElement('div'));
  const [isChosen, setIsChosen] = useState(false);
  const draggable = onDragEnd !== undefined;
  const isButton = onPress !== undefined;

  const drop = useEffectEvent((position: { latitude: number; longitude: number }) => onDragEnd?.(position));
  const press = useEffectEvent((event: Event) => {
    if (event instanceof KeyboardEvent && event.key !== 'Enter' && event.key !== ' ') return;
    // Else the map would take it for a press of its own.
    event.stopPropagation();
    setIsChosen(true);
    onPress?.();
  });
  useEffect(() => {
    if (!drawn) return;
    const marker = drawn.newMarker({ element, anchor, draggable }).setLngLat([longitude, latitude]).addTo(drawn.map);
    marker.on('dragend', () => drop({ latitude: marker.getLngLat().lat, longitude: marker.getLngLat().wrap().lng }));
    const life = new AbortController();
    for (const type of ['click', 'keydown']) element.addEventListener(type, (event) => press(event), life);
    // A hasty second press isn't a wish to zoom either.
    element.addEventListener('dblclick', (event) => event.stopPropagation(), life);
    return () => {
      life.abort();
      marker.remove();
    };
  }, [drawn, element, anchor, draggable, latitude, longitude]);

  useEffect(() => {
    element.setAttribute('role', isButton ? 'button' : 'img');
    element.setAttribute('aria-label', label);
    element.setAttribute('aria-hidden', String(!label));
    element.style.setProperty('z-index', String(isChosen ? 2 : (zIndex ?? 0)));
    if (isButton) element.setAttribute('tabindex', '0');
  }, [element, label, isButton, zIndex, isChosen]);

  // Any other press on the map ends the choice.
  useEffect(() => {
    if (!isChosen) return;
    const life = new AbortController();
    drawn?.map
      .getContainer()
      .addEventListener('click', () => setIsChosen(false), { capture: true, signal: life.signal });
    return () => life.abort();
  }, [drawn, isChosen]);

  const { imageUri, ...frame } = callout ?? {};
  return createPortal(
    <>
      {children}
      {isChosen && imageUri && (
        <img src={imageUri} alt="" onError={() => setIsChosen(false)} style={{ ...CALLOUT, ...frame }} />
      )}
    </>,
    element,
  );
};
