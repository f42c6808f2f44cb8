/*
 * Turns each entry of STEPS into a POST route under /nearby. The steps share world.nearby, which
 * holds the adapter's state, the connected names, the networks and the delay. A client must
 * connect before it asks for networks or provisions, since both look its name up in the connected
 * list. Steps throw to fail, and the route turns that into a normal answer with a failure text.
 */
import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance } from 'fastify';
import type { Backend } from '../Backend';
import { comeOnline } from '../lives/installer';
import type { HomeCharger } from '../world/HomeCharger';

type Asked = Partial<Record<'prefix' | 'name' | 'pop' | 'ssid' | 'passphrase', string>>;

/**
 * The empty array stands in for a missing prefix and vanishes in flat, so no undefined gets into
 * the list.
 */
const namesOf = ({ bleName, record }: HomeCharger): string[] =>
  [bleName, record.ble_provisioning_settings?.prefix ?? []].flat();

const chargerNamed = ({ world }: Backend, name = ''): HomeCharger => {
  const charger = [...world.chargers.values()].find((each) => namesOf(each).includes(name));
  if (!charger || !world.nearby.isOn || !world.nearby.hasChargers) throw new Error('The device is out of reach');
  return charger;
};

/**
 * Reach is checked again after the connection, so a connected charger still fails once the adapter
 * is off or the chargers are gone.
 */
const connectedCharger = (backend: Backend, name = ''): HomeCharger => {
  if (!backend.world.nearby.connected.includes(name)) throw new Error('The device is not connected');
  return chargerNamed(backend, name);
};

const STEPS: Record<string, (backend: Backend, asked: Asked) => unknown> = {
  adapter: ({ world }) => (world.nearby.isOn ? 'on' : 'off'),
  search: ({ world }, { prefix = '' }) =>
    ['Headphones', ...(world.nearby.hasChargers ? [...world.chargers.values()].flatMap(namesOf) : [])].filter((name) =>
      name.startsWith(prefix),
    ),
  connect: (backend, { name = '', pop }) => {
    // A charger without a pop connects only if the request has none either, as undefined then
    // equals undefined.
    if (chargerNamed(backend, name).record.ble_provisioning_settings?.pop !== pop)
      throw new Error('The proof is wrong');
    backend.world.nearby.connected.push(name);
  },
  disconnect: ({ world: { nearby } }, { name = '' }) => {
    // Without the check, indexOf would give -1 for an unknown name and splice would remove the
    // last connection instead.
    if (nearby.connected.includes(name)) nearby.connected.splice(nearby.connected.indexOf(name), 1);
  },
  // The lookup is there for its errors; a charger is truthy, so the result is the list of
  // networks.
  networks: (backend, { name }) => connectedCharger(backend, name) && backend.world.nearby.networks,
  provision: (backend, { name, ssid, passphrase }) => {
    const charger = connectedCharger(backend, name);
    const { networks, wifiPassword } = backend.world.nearby;
    if (!networks.some((network) => network.ssid === ssid)) throw new Error('NETWORK_NOT_FOUND');
    if (passphrase !== wifiPassword) throw new Error('AUTH_FAILED');
    comeOnline(backend, charger);
  },
};

/** Plays Bluetooth for the app in a browser: the adapter, and every home charger as if it stood nearby. */
export const addNearby = (server: FastifyInstance, backend: Backend): void => {
  for (const [step, take] of Object.entries(STEPS)) {
    server.post<{ Body: Asked }>(`/nearby/${step}`, async ({ body }) => {
      const { delayMs, failing } = backend.world.nearby;
      // The wait comes before the failure check, so failing steps take as long as working ones.
      // With ref false, a pending wait doesn't keep the process alive.
      if (step !== 'adapter' && step !== 'disconnect') await wait(delayMs, undefined, { ref: false });
      try {
        // Thrown inside the try so that it reaches the client like a step's own error, for example
        // as "Error: AUTH_FAILED".
        if (step === failing) throw new Error('Bluetooth has failed');
        return { result: take(backend, body) };
      } catch (error) {
        return { failure: String(error) };
      }
    });
  }
};
