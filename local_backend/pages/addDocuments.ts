/*
 * Registers GET routes for terms, receipts, small information pages, stored files and pictures.
 * The texts are built from fixed strings and from the backend's world, which each request reads
 * afresh, so later changes to operators, sessions or files show at once. Most answers go through
 * html and sendPage; receipts go through pdf, and files and pictures are sent as they are. Text
 * that comes from the address must be escaped before it enters the page content, because html
 * escapes only the title.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import type { Backend } from '../Backend';
import { escapeHtml, html, sendPage } from './html';
import { pdf } from './pdf';

const PICTURES = join(__dirname, '../seeds/images');

/**
 * Keyed by the language in the address. Headings and texts go into the page as HTML without
 * escaping, so an "&" or "<" here must be written as an entity.
 */
const SECTIONS: Record<string, [title: string, text: string][]> = {
  en: [
    ['Your account', 'Your account is personal. Please keep your password to yourself and your details up to date.'],
    [
      'Charging',
      'Leave the place free when your car is full. An idle fee may be due; the app shows it before you start.',
    ],
    [
      'Reservations',
      'A reserved charger waits for you for the minutes that the app names. After that it is free again.',
    ],
    [
      'Prices and payment',
      'The price that you see when you start holds for the whole session. You pay when it has ended.',
    ],
    ['Ending the contract', 'You can delete your account in your profile at any time. What is still open stays due.'],
  ],
  de: [
    ['Ihr Konto', 'Ihr Konto ist persönlich. Behalten Sie Ihr Passwort für sich und halten Sie Ihre Angaben aktuell.'],
    ['Laden', 'Machen Sie den Platz frei, wenn Ihr Auto voll ist. Eine Standgebühr zeigt die App vor dem Start.'],
    ['Reservierungen', 'Ein reservierter Ladepunkt wartet so viele Minuten auf Sie, wie die App nennt.'],
    ['Preise und Zahlung', 'Der Preis beim Start gilt für den ganzen Ladevorgang. Sie zahlen, wenn er beendet ist.'],
    ['Ende des Vertrags', 'Sie können Ihr Konto jederzeit im Profil löschen. Offene Beträge bleiben fällig.'],
  ],
};

/** Documents and pictures that the app opens by their address alone. */
export const addDocuments = (server: FastifyInstance, backend: Backend): void => {
  server.get<{ Params: { version: string; language: string } }>(
    '/documents/terms/:version/:language',
    async ({ params: { version, language } }, reply) => {
      // The version picks only the title, and the language picks only the text. The address part
      // is a string, so the ids are compared as strings. An unlisted version is headed "Terms",
      // and a language without an entry, such as "fr", leaves the page with its title alone.
      const terms = [...backend.world.operators.values()].flatMap((operator) => operator.terms);
      const title = terms.find(({ version_id }) => String(version_id) === version)?.title ?? 'Terms';
      const sections = (SECTIONS[language] ?? [])
        .map(([heading, text], index) => `<h2>${index + 1}. ${heading}</h2><p>${text}</p>`)
        .join('');
      return sendPage(reply, html(title, sections));
    },
  );

  server.get<{ Params: { name: string } }>('/documents/receipts/:name', async ({ params: { name } }, reply) => {
    // The first run of digits in the name is the session's key: "receipt-12.pdf" looks up "12". A
    // name without digits looks up the empty string. When no session is found, the receipt is
    // still a PDF, with a line of thanks. Energy is divided by 1000 for kWh, so 12500 prints as
    // 12.50.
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

  // Where the operator's embedded apps end
  server.get('/embedded/*', async (_, reply) =>
    sendPage(reply, html('Thank you', '<p>You can return to the app.</p>')),
  );

  server.get('/documents/report', async (_, reply) =>
    sendPage(reply, html('Report a charger', '<p>Call the number on the charger or write to help@charge.demo.</p>')),
  );
  server.get<{ Params: { store: string } }>('/documents/store/:store', async ({ params: { store } }, reply) =>
    sendPage(reply, html('Charge Demo', `<p>The newest version for ${escapeHtml(store)} is offered here.</p>`)),
  );

  server.get<{ Params: { name: string } }>('/files/:name', async ({ params: { name } }, reply) => {
    const file = backend.world.files.get(name);
    return file ? reply.type(file.type).send(file.content) : reply.callNotFound();
  });

  server.get<{ Params: { name: string } }>('/images/:name', async ({ params: { name } }, reply) => {
    // Before its single ending the name may hold only letters, digits, underscores and hyphens.
    // With no slash or further dot, the joined path stays inside PICTURES.
    if (!/^[\w-]+\.(jpg|png)$/.test(name)) return reply.callNotFound();
    // A failed read becomes null, so a missing picture is answered as not found instead of as a
    // server error.
    const picture = await readFile(join(PICTURES, name)).catch(() => null);
    if (!picture) return reply.callNotFound();
    return reply
      .type(name.endsWith('.png') ? 'image/png' : 'image/jpeg')
      .header('Cache-Control', 'public, max-age=86400')
      .send(picture);
  });
};
