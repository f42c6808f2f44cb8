import type { Position } from '../geolocation/types';
import { linkHandler } from './linkHandler';

/** The apps' schemes are declared in app.config.ts; the last two are web pages, which every device opens. */
const APPS = [
  { name: 'Apple Maps', address: (at: string) => `maps://?daddr=${at}` },
  { name: 'Waze', address: (at: string) => `waze://?ll=${at}&navigate=yes` },
  { name: 'Google Maps', address: (at: string) => `https://www.google.com/maps/dir/?api=1&destination=${at}` },
  { name: 'OpenStreetMap', address: (at: string) => `https://www.openstreetmap.org/directions?to=${at}` },
];

/** The apps on this device that can lead to the position, each with the address that makes it do so. */
export const mapsAppsFor = async ({ latitude, longitude }: Position) => {
  const apps = APPS.map(({ name, address }) => ({ name, address: address(`${latitude},${longitude}`) }));
  const canOpen = await Promise.all(apps.map(({ address }) => linkHandler.canOpen(address)));
  return apps.filter((_, index) => canOpen[index]);
};
