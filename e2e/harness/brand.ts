import { readFileSync } from 'node:fs';
import type demoBrand from '@brand/app.json';

const name = process.env.BRAND || 'demo';

/** The brand that was built: in the test runner `@brand/…` is always the demo. */
export const brand = JSON.parse(readFileSync(`brands/${name}/app.json`, 'utf8')) as typeof demoBrand;

/** Only the demo has everything that a brand may have, such as a Google login. */
export const isDemo = name === 'demo';
