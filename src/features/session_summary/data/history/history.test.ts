import { limitsOf, predefinedHistoryRanges } from './historyRanges';
import { filterHistory, type HistoryEntry } from './historyRules';

const may = (day: number) => new Date(2026, 4, day, 0, 30);

test('periods end on the day that they are asked for, by this device’s calendar', () => {
  expect(predefinedHistoryRanges(may(1))).toEqual({
    last30s: { startDate: '2026-04-01', endDate: '2026-05-01' },
    last60: { startDate: '2026-03-02', endDate: '2026-05-01' },
    all: {},
  });
});

test('the days of a custom period neither meet nor pass today', () => {
  const days = { startDate: may(3), endDate: may(8) };
  expect(limitsOf('startDate', days, may(20))).toEqual({ maximumDate: may(7) });
  expect(limitsOf('endDate', days, may(20))).toEqual({ minimumDate: may(4), maximumDate: may(20) });
});

test.each([
  [true, true, ['public', 'home']],
  [true, false, ['home']],
  [false, true, ['public']],
  [false, false, []],
])('home %s and public %s list %j, each once', (showHome, showPublic, ids) => {
  const entries = ['public', 'home', 'home'].map(
    (id) => ({ session: { id, isPersonal: id === 'home' } }) as HistoryEntry,
  );
  expect(filterHistory(entries, { showHome, showPublic }).map(({ session }) => session.id)).toEqual(ids);
});
