import { boldFaceName } from '@brand/fonts';
import { isLoaded } from 'expo-font';

/** A name that iOS doesn't know would keep the payment sheet from opening. */
export const systemFont = (): { family: string } | undefined =>
  isLoaded(boldFaceName) ? { family: boldFaceName } : undefined;
