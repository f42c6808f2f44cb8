import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from '@playwright/test';
import type { RoadBackend } from '../e2e/harness/startBackend';
import type { Measurement } from './Measurement';
import { ratioInTurns } from './ratioInTurns';
import { slowDown } from './slowDown';
import { withApp } from './withApp';
import { workOf } from './workOf';

const PINS = 50_000;
const EVENTS_A_SECOND = 100;
const CHANGING_PINS = 20;
const CENTRE = { latitude: 52.5224, longitude: 13.4105 };
const ZOOM = 14;

const markers = (page: Page) => page.getByTestId(/^marker-/);

/** The built app, holding all pins at once and showing those of a town's quarter one by one. */
const onMap = (measure: (page: Page, backend: RoadBackend) => Promise<number>): Promise<number> =>
  withApp(async ({ backend, newPhone }) => {
    await backend.addLocations(PINS);
    await backend.changeOperator('DE', {
      global: { region: { ...CENTRE, zoom: ZOOM }, features: { pins: { isGroupingEnabled: false } } },
    });
    const everywhere = `limit=${PINS}&withCurrentTypes=true&includeAvailability=true&operatorCountry=DE`;
    const body = await (await fetch(`${backend.url}/api/v1/app/pins?${everywhere}`)).text();
    if ((JSON.parse(body) as { pins: unknown[] }).pins.length !== PINS) throw new Error('Pins are missing');

    const page = await (await newPhone()).newPage();
    // Without a position the map stays at the operator's region.
    await page.context().clearPermissions();
    // Reading the pins is measured elsewhere, so only the first request gets an answer.
    await page.route('**/app/pins?*', (route) => route.fulfill({ json: {} }));
    await page.route('**/app/pins?*', (route) => route.fulfill({ body, contentType: 'application/json' }), {
      times: 1,
    });
    await page.goto(backend.url);
    await page.getByRole('button', { name: 'Place 1', exact: true }).waitFor();
    await page.getByRole('alert').waitFor({ state: 'hidden' });
    await page.unrouteAll();
    await page.route('**/app/pins?*', (route) => route.fulfill({ json: {} }));
    await slowDown(page);
    return measure(page, backend);
  });

/** The map's library alone, in the same style and size, with its own markers. */
const bareMapLike = async (app: Page, { url }: RoadBackend): Promise<Page> => {
  const box = await app.getByTestId('public-charging-map-view').boundingBox();
  const page = await app.context().newPage();
  await page.goto(`${url}/map/light.json`);
  await page.setContent(`<div id="map" style="position: fixed; inset: ${box?.y}px 0 0; height: ${box?.height}px">`);
  await page.addStyleTag({ path: require.resolve('maplibre-gl/dist/maplibre-gl.css') });
  await page.addScriptTag({ path: require.resolve('maplibre-gl/dist/maplibre-gl.js') });
  await page.evaluate(`{
    const [lng, lat, count] = [${CENTRE.longitude}, ${CENTRE.latitude}, ${await markers(app).count()}];
    const map = new maplibregl.Map({ container: 'map', style: '/map/light.json', center: [lng, lat], zoom: ${ZOOM - 1.4} });
    for (let index = 1; index <= count; index += 1) {
      const radius = 0.004 * Math.sqrt(index);
      new maplibregl.Marker().setLngLat([lng + radius * Math.cos(index * 2.4), lat + radius * Math.sin(index * 2.4)]).addTo(map);
    }
    map.once('idle').then(() => true);
  }`);
  await slowDown(page);
  return page;
};

/** Pans to and fro in turn, with all that follows when the map has come to rest. */
const pan = (page: Page) => {
  let side = 1;
  return async () => {
    side = -side;
    await page.bringToFront();
    return workOf(page, async () => {
      await page.mouse.move(195 - side * 60, 400);
      await page.mouse.down();
      for (let step = -20; step <= 20; step += 1) {
        await page.mouse.move(195 + side * step * 3, 400);
        await page.evaluate(() => new Promise(requestAnimationFrame));
      }
      // The mouse rests before it lets go, so that the map doesn't glide on.
      await sleep(300);
      await page.mouse.up();
      await sleep(1500);
    });
  };
};

const redrawnForEachChanged = async (page: Page, backend: RoadBackend): Promise<number> => {
  const shown = await markers(page).evaluateAll((all) => all.map((marker) => marker.dataset['testid'] ?? ''));
  const changing = shown
    .map((testId) => Number(testId.replace('marker-pin-', '')))
    .filter((id) => id > 10_000 || id < 1000)
    .slice(0, CHANGING_PINS);
  const redrawn = await page.evaluateHandle(() => {
    const touched = new Set<Element>();
    for (const marker of document.querySelectorAll('.maplibregl-marker')) {
      const options = { subtree: true, childList: true, attributes: true, characterData: true };
      new MutationObserver(() => touched.add(marker)).observe(marker, options);
    }
    return touched;
  });
  const sent: Promise<void>[] = [];
  // An odd number of changes, so that each round ends with another status than it began with.
  for (const status of ['charging', 'available', 'charging', 'available', 'charging'] as const) {
    for (const id of changing) {
      sent.push(backend.changeEvse(`X${id}`, { status }));
      await sleep(1000 / EVENTS_A_SECOND);
    }
  }
  await Promise.all(sent);
  await page.waitForFunction(([touched, count]) => touched.size >= count, [redrawn, CHANGING_PINS] as const);
  await sleep(2000);
  return (await redrawn.evaluate((touched) => touched.size)) / CHANGING_PINS;
};

export const measurements: Measurement[] = [
  {
    name: 'a pan over 50,000 pins, against one of a bare map with as many markers',
    limit: 1.4,
    ratio: () => onMap(async (page, backend) => ratioInTurns(pan(page), pan(await bareMapLike(page, backend)), 5)),
  },
  {
    name: 'pins redrawn at 100 status events a second, against pins changed',
    limit: 1,
    ratio: () => onMap(redrawnForEachChanged),
  },
];
