import { buildForBrowser } from '../../scripts/buildForBrowser';
import { installChromium } from '../../scripts/installChromium';

/** Runs once before all roads; the workers inherit the setting. */
export default async () => {
  const [webRoot] = await Promise.all([buildForBrowser(), installChromium()]);
  process.env.WEB_ROOT = webRoot;
};
