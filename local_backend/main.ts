import { networkInterfaces } from 'node:os';
import { parseArgs } from 'node:util';
import { createLocalBackend } from './createLocalBackend';
import { DEMO_EMAILS, DEMO_PASSWORD } from './seeds/drivers';

const addressesHere = (port: number): string[] =>
  Object.values(networkInterfaces())
    .flatMap((addresses = []) => addresses)
    .filter(({ family, internal }) => family === 'IPv4' && !internal)
    .map(({ address }) => `http://${address}:${port}`);

const start = async (): Promise<void> => {
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: '4000' },
      speed: { type: 'string', default: '1' },
      late: { type: 'string', default: '0' },
      control: { type: 'boolean', default: false },
      'web-root': { type: 'string' },
      app: { type: 'string' },
      network: { type: 'boolean', default: false },
    },
  });
  const backend = await createLocalBackend({
    port: Number(values.port),
    speed: Number(values.speed),
    lateMs: Number(values.late),
    control: values.control,
    webRoot: values['web-root'],
    isForNetwork: values.network,
  });

  const app = values.app ?? (values['web-root'] && backend.url);
  const where = app ? `The app runs at ${app}` : `The operator backend runs at ${backend.url}`;
  console.log(`
  ${where}

  Choose Germany and sign in as ${DEMO_EMAILS.join(' or ')} with ${DEMO_PASSWORD},
  or sign up with any address: e-mails and their codes are printed here.

  Search for Berlin if the map opens elsewhere, and press a pin and a free charger (or Scan, and type 400101).
  Start, watch the figures grow, stop. The summary follows, and stays in the menu’s history.
  Who has no card yet adds the Visa 4242.
`);
  if (values.app) console.log('  The first page takes a minute: the app is being built.\n');
  if (values.network)
    console.log(`  Phones in this network reach it at ${addressesHere(backend.port).join(' or ')}.\n`);
  if (Number(values.speed) > 1) console.log(`  Sessions and reservations run ${values.speed} times as fast as life.\n`);

  const end = () => void backend.close().then(() => process.exit(0));
  process.once('SIGINT', end).once('SIGTERM', end);
};

void start();
