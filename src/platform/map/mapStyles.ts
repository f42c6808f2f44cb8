import type { MapStyleElement } from 'react-native-maps';

import type { MapLook } from './types';

const [on, off] = [{ visibility: 'on' }, { visibility: 'off' }];
const color = (value: string) => ({ color: value });

/** `all` stands for every kind of feature, or every element of a feature. */
const rules = (table: Record<string, Record<string, object[]>>): MapStyleElement[] =>
  Object.entries(table).flatMap(([featureType, elements]) =>
    Object.entries(elements).map(([elementType, stylers]) => ({ featureType, elementType, stylers })),
  );

const SHOWN = { 'geometry.fill': [on], 'geometry.stroke': [on], 'labels.icon': [on], 'labels.text': [on] };

const lightMapStyle = (isPoiEnabled: boolean) => rules({ 'poi.business': { all: [isPoiEnabled ? on : off] } });

const darkMapStyle = (isPoiEnabled: boolean) =>
  rules({
    all: {
      geometry: [color('#212121')],
      ...SHOWN,
      'labels.text.fill': [color('#757575'), on],
      'labels.text.stroke': [color('#212121'), on],
    },
    administrative: { geometry: [color('#757575')], ...SHOWN, 'labels.text.fill': [on], 'labels.text.stroke': [on] },
    'administrative.country': { ...SHOWN, 'labels.text.fill': [color('#9e9e9e'), on] },
    'administrative.locality': { 'labels.text.fill': [color('#bdbdbd')] },
    'administrative.neighborhood': { geometry: [on] },
    'administrative.province': { all: [on], geometry: [on], 'labels.text': [on] },
    poi: { 'labels.text.fill': [color('#757575')] },
    'poi.business': { all: [isPoiEnabled ? on : off] },
    'poi.government': { geometry: [on] },
    'poi.medical': { geometry: [on] },
    'poi.park': {
      geometry: [color('#181818')],
      'labels.text.fill': [color('#616161')],
      'labels.text.stroke': [color('#1b1b1b')],
    },
    'poi.school': { geometry: [on] },
    'poi.sports_complex': { geometry: [on] },
    road: { 'geometry.fill': [color('#2c2c2c')], 'labels.text.fill': [color('#8a8a8a')] },
    'road.arterial': { geometry: [color('#373737')] },
    'road.highway': { geometry: [color('#3c3c3c')] },
    'road.highway.controlled_access': { geometry: [color('#4e4e4e')] },
    'road.local': { 'labels.text.fill': [color('#616161')] },
    transit: { 'labels.text.fill': [color('#757575')] },
    'transit.station.airport': { geometry: [on] },
    water: { geometry: [color('#000000')], 'labels.text.fill': [color('#3d3d3d')] },
  });

const WITHOUT_BORDERS = rules({
  administrative: { geometry: [off] },
  'administrative.country': { 'labels.text': [color('#ffffff'), off] },
  poi: { all: [off] },
  road: { labels: [off], 'labels.icon': [off] },
  water: { 'labels.text': [off] },
});

/** For the phones' map; a later rule wins. */
export const mapStyleOf = ({ isDark, showsBusinesses, outline }: MapLook): MapStyleElement[] => [
  ...(isDark ? darkMapStyle : lightMapStyle)(showsBusinesses),
  ...(outline ? WITHOUT_BORDERS : []),
];
