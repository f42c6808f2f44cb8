import { createControlClient } from './controlClient';
import { createLocalBackend, type LocalBackend } from './createLocalBackend';

describe('the control door', () => {
  let backend: LocalBackend;
  beforeAll(async () => {
    backend = await createLocalBackend({ control: true, quiet: true });
  });
  afterAll(() => backend.close());

  const profile = () => fetch(`${backend.url}/api/v1/app/profile`);

  test('interferes with as many requests as it was told, then lets them be', async () => {
    const control = createControlClient(backend.url);
    await control.intervene({ verb: 'GET', path: '/app/profile', status: 503, body: { message: 'Closed.' }, times: 2 });
    await control.intervene({ verb: 'GET', path: '/app/{any}', loseAnswer: true });

    expect((await profile()).status).toBe(503);
    expect(await (await profile()).json()).toEqual({ message: 'Closed.' });
    await expect(profile()).rejects.toThrow();
    expect((await profile()).status).toBe(401);
    expect(await control.requests('GET', '/app/profile')).toHaveLength(4);
  });

  test('is shut unless asked for', async () => {
    const closed = await createLocalBackend({ quiet: true });
    const answer = await fetch(`${closed.url}/control/requests`);
    await closed.close();
    expect(answer.status).toBe(404);
  });
});
