import { buildForBrowser } from '../../scripts/buildForBrowser';
import { installChromium } from '../../scripts/installChromium';

/** Runs once before all roads. The workers inherit its environment. */
export default async () => {
  // `.env` may describe another brand's app; the roads know only the demo.
  process.env.EXPO_NO_DOTENV = '1';
  const [webRoot] = await Promise.all([buildForBrowser(), installChromium()]);
  process.env.WEB_ROOT = webRoot;
};
