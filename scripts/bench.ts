import { readdirSync } from 'node:fs';
import type { Measurement } from '../bench/Measurement';

// `npm run bench -- start` measures one topic; a second word picks among its measurements.
const [wanted = '', word = ''] = process.argv.slice(2);

const bench = async () => {
  const files = readdirSync('bench').filter((file) => file.endsWith('.bench.ts') && file.startsWith(wanted));
  for (const file of files) {
    const { measurements } = (await import(`../bench/${file}`)) as { measurements: Measurement[] };
    for (const { name, limit, ratio } of measurements.filter((each) => each.name.includes(word))) {
      const measured = await ratio();
      const isWithin = measured <= limit;
      console.log(`${isWithin ? '✓' : '✗'} ${name}: ${measured.toFixed(2)} × (at most ${limit} ×)`);
      if (!isWithin) process.exitCode = 1;
    }
  }
};

void bench();
