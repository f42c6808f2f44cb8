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
  for (const email of DEMO_EMAILS) console.log(`  Sign in as ${email}  ${DEMO_PASSWORD}`);
  console.log('');

  const end = () => void backend.close().then(() => process.exit(0));
  process.once('SIGINT', end).once('SIGTERM', end);
};

void start();
