import { fireEvent, render, screen } from '@testing-library/react-native';
import { Path } from 'react-native-svg';

import { DEFAULT_THEME } from '../../theme/defaultTheme';
import { ChargeSessionChart } from './ChargeSessionChart';

const at = (clock: string) => new Date(`2022-09-12T${clock}`);
const readings = [
  { time: at('08:00'), value: 3 },
  { time: at('09:00'), value: 5 },
  { time: at('10:00'), value: 7.4 },
];
const schedule = [
  { timestamp: '2022-09-12T08:00', limit: 0, type: 'stop' as const },
  { timestamp: '2022-09-12T09:30', limit: 11, type: 'charging' as const },
];

/** What is drawn in each colour. */
const lines = () =>
  Object.fromEntries(
    screen.UNSAFE_getAllByType(Path).map(({ props: { stroke, d } }: { props: Record<string, string> }) => [stroke, d]),
  );
const layOut = () =>
  fireEvent(screen.getByTestId('chart').children[0] as never, 'layout', { nativeEvent: { layout: { width: 110 } } });

test('a home chart marks the newest reading, and the power that no schedule allowed', () => {
  const chart = (useSolar: boolean) => (
    <ChargeSessionChart
      testID="chart"
      type="home"
      metrics="kW"
      powerHistory={readings}
      smartChargingSchedule={schedule}
      useSolar={useSolar}
    />
  );
  render(chart(false));
  layOut();
  for (const text of ['11 kW', '6 kW', '10:00', '7.4 kW']) expect(screen.getByText(text)).toBeOnTheScreen();
  const drawn = lines();
  expect(drawn[DEFAULT_THEME.colorDanger]).toBe('M0,101.8L55,76.4');
  expect(drawn[DEFAULT_THEME.colorWarning]).toBe('');

  screen.rerender(chart(true));
  expect(lines()).toEqual({
    ...drawn,
    [DEFAULT_THEME.colorDanger]: '',
    [DEFAULT_THEME.colorWarning]: drawn[DEFAULT_THEME.colorDanger],
  });
});

test('a public chart without readings keeps its frame', () => {
  render(
    <ChargeSessionChart
      testID="chart"
      powerHistory={[]}
      formattedTime={{ startTime: '08:00', midTime: '', endTime: '10:00' }}
    />,
  );
  layOut();
  expect(screen.getAllByText('0')).toHaveLength(2);
  expect(screen.getByText('10:00')).toBeOnTheScreen();
});
