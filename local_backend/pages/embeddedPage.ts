import type { EmbeddedApp } from '@/backend_client';
import type { Backend } from '../Backend';
import { findEvse } from '../world/find';
import { escapeHtml, html, link } from './html';

/** What the app tells the page of the moment at which it opens. */
interface Moment {
  evseId?: string | number;
  appTheme?: 'LIGHT' | 'DARK';
}

/** The operator's own app inside the app: here it sells parking beside the charger. */
export const embeddedPage = ({ world }: Backend, { closeUrl, url }: EmbeddedApp, parameters: unknown): string => {
  const { evseId = '', appTheme } = JSON.parse(typeof parameters === 'string' ? parameters : '{}') as Moment;
  const place = findEvse(world, String(evseId))?.place.details.name ?? 'this car park';
  const look = appTheme ? `<style>:root { color-scheme: ${appTheme === 'DARK' ? 'dark' : 'light'}; }</style>` : '';
  return html(
    'Pay for parking',
    `${look}<p>One hour at ${escapeHtml(place)} costs €2.40. Charging is paid separately.</p>
    ${link(closeUrl ?? url, 'Pay €2.40')}${link(closeUrl ?? url, 'Not now', true)}`,
  );
};
