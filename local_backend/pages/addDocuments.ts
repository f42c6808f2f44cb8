import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import type { Backend } from '../Backend';
import { escapeHtml, html } from './html';
import { pdf } from './pdf';

const PICTURES = join(__dirname, '../seeds/images');

const TERMS: Record<string, string> = {
  de: 'Dieses Dokument gehört zu einem Demo-Betreiber. Es regelt, wie Sie seine Ladepunkte nutzen und bezahlen.',
  en: 'This document belongs to a demo operator. It sets out how you use its chargers and pay for them.',
};
const SECTIONS = ['Your account', 'Charging', 'Reservations', 'Prices and payment', 'Ending the contract'];

/** Documents and pictures that the app opens by their address alone. */
export const addDocuments = (server: FastifyInstance, backend: Backend): void => {
  server.get<{ Params: { version: string; language: string } }>(
    '/documents/terms/:version/:language',
    async ({ params: { version, language } }, reply) => {
      const terms = [...backend.world.operators.values()].flatMap((operator) => operator.terms);
      const title = terms.find(({ version_id }) => String(version_id) === version)?.title ?? 'Terms';
      const introduction = TERMS[language] ?? TERMS['en'];
      const sections = SECTIONS.map((section, index) => `<h2>${index + 1}. ${section}</h2><p>${introduction}</p>`).join(
        '',
      );
      return reply.type('text/html; charset=utf-8').send(html(title, sections));
    },
  );

  server.get<{ Params: { name: string } }>('/documents/receipts/:name', async ({ params: { name } }, reply) => {
    const session = backend.world.sessions.get(/\d+/.exec(name)?.[0] ?? '')?.record;
    const lines = session
      ? [
          `Charging session ${session.id}`,
          `Energy: ${(session.energy / 1000).toFixed(2)} kWh`,
          `Total: ${session.totalAmount.toFixed(2)} ${session.currency.code}`,
        ]
      : ['Thank you for your payment.'];
    return reply.type('application/pdf').send(pdf('Receipt', ['Charge Demo', ...lines]));
  });

  server.get('/documents/report', async (_, reply) =>
    reply
      .type('text/html; charset=utf-8')
      .send(html('Report a charger', '<p>Call the number on the charger or write to help@charge.demo.</p>')),
  );
  server.get<{ Params: { store: string } }>('/documents/store/:store', async ({ params: { store } }, reply) =>
    reply
      .type('text/html; charset=utf-8')
      .send(html('Charge Demo', `<p>The newest version for ${escapeHtml(store)} is offered here.</p>`)),
  );

  server.get<{ Params: { name: string } }>('/files/:name', async ({ params: { name } }, reply) => {
    const file = backend.world.files.get(name);
    return file ? reply.type(file.type).send(file.content) : reply.callNotFound();
  });

  server.get<{ Params: { name: string } }>('/images/:name', async ({ params: { name } }, reply) => {
    if (!/^[\w-]+\.(jpg|png)$/.test(name)) return reply.callNotFound();
    const picture = await readFile(join(PICTURES, name)).catch(() => null);
    if (!picture) return reply.callNotFound();
    return reply
      .type(name.endsWith('.png') ? 'image/png' : 'image/jpeg')
      .header('Cache-Control', 'public, max-age=86400')
      .send(picture);
  });
};
