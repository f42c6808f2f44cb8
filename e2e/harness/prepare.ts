import { buildForBrowser } from '../../scripts/buildForBrowser';
import { installChromium } from '../../scripts/installChromium';

/** Runs once before all roads; the workers inherit the setting. */
export default async () => {
  // The roads know the demo brand, not the one whose app `.env` describes.
  process.env.EXPO_NO_DOTENV = '1';
  const [webRoot] = await Promise.all([buildForBrowser(), installChromium()]);
  process.env.WEB_ROOT = webRoot;
};
