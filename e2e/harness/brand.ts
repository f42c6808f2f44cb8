import { readFileSync } from 'node:fs';
import type demoBrand from '@brand/app.json';

const name = process.env.BRAND || 'demo';

/** The one that was built: to the test runner `@brand/…` is always the demo. */
export const brand = JSON.parse(readFileSync(`brands/${name}/app.json`, 'utf8')) as typeof demoBrand;

/** Another brand may leave out what only some have, such as a Google login. */
export const isDemo = name === 'demo';
