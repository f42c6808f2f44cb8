import type { Measurement } from './Measurement';
import { ratioInTurns } from './ratioInTurns';
import { slowDown } from './slowDown';
import { type App, withApp } from './withApp';
import { withDrawings } from './withDrawings';
import { workOfScrolling } from './workOfScrolling';

const SESSIONS = 1000;

interface HistoryPage {
  data: { session: object }[];
}

/** Anna's own sessions, repeated many times, all on the first page. */
const openLongHistory = async ({ newPhone }: App) => {
  const page = await (await newPhone()).newPage();
  await page.route('**/session_history?*', async (route) => {
    const answer = (await (await route.fetch()).json()) as HistoryPage;
    const data = Array.from({ length: SESSIONS }, (_, index) => {
      const entry = answer.data[index % answer.data.length];
      return { ...entry, session: { ...entry?.session, id: String(index + 1) } };
    });
    await route.fulfill({ json: { ...answer, data, lastPage: 1 } });
  });
  await page.goto('/chargingHistory');
  await page.getByRole('button', { name: /^View/ }).first().waitFor();
  return page;
};

export const measurements: Measurement[] = [
  {
    name: 'scrolling a history of 1,000 sessions, against plain texts',
    limit: 1.95,
    ratio: () =>
      withApp((app) =>
        withDrawings(async (texts) => {
          const history = await openLongHistory(app);
          await texts.evaluate((amount) => show('texts', amount), SESSIONS);
          await Promise.all([slowDown(history), slowDown(texts)]);
          return ratioInTurns(
            () => workOfScrolling(history),
            () => workOfScrolling(texts),
            5,
          );
        }),
      ),
  },
];
