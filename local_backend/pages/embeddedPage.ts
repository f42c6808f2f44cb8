import type { EmbeddedApp } from '@/backend_client';
import type { Backend } from '../Backend';
import { findEvse } from '../world/find';
import { escapeHtml, html, link } from './html';

/** The `evseId` among the parameters that came with the trigger. */
const evseIdIn = (parameters: unknown): string => {
  if (typeof parameters !== 'string') return '';
  const { evseId } = JSON.parse(parameters) as { evseId?: string | number };
  return String(evseId ?? '');
};

/** The operator's own app inside the app: here it sells parking beside the charger. */
export const embeddedPage = ({ world }: Backend, { closeUrl, url }: EmbeddedApp, parameters: unknown): string => {
  const place = findEvse(world, evseIdIn(parameters))?.place.details.name ?? 'this car park';
  return html(
    'Pay for parking',
    `<p>One hour at ${escapeHtml(place)} costs €2.40. Charging is paid separately.</p>
    ${link(closeUrl ?? url, 'Pay €2.40')}${link(closeUrl ?? url, 'Not now', true)}`,
  );
};
