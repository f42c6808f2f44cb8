import { Map, Marker } from 'maplibre-gl';

import { showBarePage } from './showBarePage';

interface Pins {
  pins: { id: number; geo: string }[];
}

const drawMap = (container: HTMLDivElement | null) => {
  if (!container) return;
  const map = new Map({ container, style: '/map/light.json', center: [13.41, 52.52], zoom: 10 });
  void fetch('/api/v1/app/pins?limit=20&operatorCountry=DE').then(async (answer) => {
    for (const { id, geo } of ((await answer.json()) as Pins).pins) {
      const [lat = 0, lng = 0] = geo.split(',').map(Number);
      new Marker().setLngLat({ lat, lng }).addTo(map).getElement().dataset['testid'] = `marker-pin-${id}`;
    }
  });
};

// The bare page: the map's library with the same style, and one request for pins.
showBarePage(() => <div ref={drawMap} style={{ position: 'absolute', inset: 0 }} />);
