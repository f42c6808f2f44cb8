import { boldFaceName } from '@brand/fonts';
import { isLoaded } from 'expo-font';

/** Undefined while the font isn't loaded: with a name that iOS doesn't know, the payment sheet wouldn't open. */
export const systemFont = (): { family: string } | undefined =>
  isLoaded(boldFaceName) ? { family: boldFaceName } : undefined;
