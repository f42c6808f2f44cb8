import { isWebAddress } from '@/app/routes/isWebAddress';
import type { PageSource } from '@/platform/web_view/types';

/**
 * The page that a link into the app names, percent-encoded or as HTML; null when it may not be shown. Anyone can send
 * such a link: its HTML gets no origin and no way to talk to the app.
 */
export const pageAsked = (source: string, isHtml: boolean): PageSource | null => {
  if (isHtml) return { html: source };
  try {
    const address = decodeURIComponent(source);
    return isWebAddress(address) ? { address } : null;
  } catch {
    return null;
  }
};
