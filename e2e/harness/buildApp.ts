import { buildForBrowser } from '../../scripts/buildForBrowser';

/** Runs once before all roads; the workers inherit the setting. */
export default async () => {
  process.env.WEB_ROOT = await buildForBrowser();
};
