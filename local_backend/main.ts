import { parseArgs } from 'node:util';
import { createLocalBackend } from './createLocalBackend';
import { DEMO_EMAILS, DEMO_PASSWORD } from './seeds/drivers';

const start = async (): Promise<void> => {
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: '4000' },
      speed: { type: 'string', default: '1' },
      control: { type: 'boolean', default: false },
      'web-root': { type: 'string' },
    },
  });
  const backend = await createLocalBackend({
    port: Number(values.port),
    speed: Number(values.speed),
    control: values.control,
    webRoot: values['web-root'],
  });

  console.log(`\n  Charge Demo runs at ${backend.url}\n`);
  console.log(`  Choose Germany and sign in as ${DEMO_EMAILS.join(' or ')} with ${DEMO_PASSWORD},`);
  console.log('  or sign up with any address: e-mails and their codes are printed here.\n');
  console.log(
    '  Add the card Visa 4242. Search for Berlin if the map opens elsewhere, and press a pin and a free charger',
  );
  console.log('  (or Scan, and type 400101). Start, watch the figures grow, stop. The summary follows, and stays in');
  console.log('  the menu’s history.\n');
  if (Number(values.speed) > 1) console.log(`  Sessions and reservations run ${values.speed} times as fast as life.\n`);

  const end = () => void backend.close().then(() => process.exit(0));
  process.once('SIGINT', end).once('SIGTERM', end);
};

void start();
