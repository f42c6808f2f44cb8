import type { ShareLink } from './types';

/** A browser without a share sheet copies the link. */
export const shareLink: ShareLink = async ({ message, url }) => {
  try {
    await (typeof navigator.share === 'function'
      ? navigator.share({ text: message })
      : navigator.clipboard.writeText(url));
    return true;
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return false;
    throw error;
  }
};
