import { readFileSync } from 'node:fs';
import type demoBrand from '@brand/app.json';

/** The one that was built: to the test runner `@brand/…` is always the demo. */
export const brand = JSON.parse(
  readFileSync(`brands/${process.env.BRAND || 'demo'}/app.json`, 'utf8'),
) as typeof demoBrand;
