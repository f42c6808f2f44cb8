/*
 * Renders the charging picture for parts of a session and reads back its words and the number of
 * cells in the filled colour. Timers are fake, so the cells move only when a test advances the
 * clock.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import type { ContextType } from 'react';

import type { ChargingSession } from '@/backend_client';
import { Path } from '@/design_system/svg/svg';

import { renderInApp } from '../../../../../test/renderInApp';
import { ChargingAnimation } from './ChargingAnimation';

jest.mock('@/app/brand/brandConfiguration', () => ({
  ...jest.requireActual<object>('@/app/brand/brandConfiguration'),
  chargingAnimation: 'car',
}));
jest.useFakeTimers();

/**
 * The cells take the focus from this context and move only while the screen is focused.
 */
const inView = { isFocused: () => true, addListener: () => () => {} } as object as ContextType<
  typeof NavigationContext
>;

const draw = (session: Partial<ChargingSession>) =>
  renderInApp(
    <NavigationContext value={inView}>
      <ChargingAnimation
        activeSession={session as ChargingSession}
        hasRunningSession
        hasSessionEndedSuccessfully={false}
      />
    </NavigationContext>,
  );

test.each<[Partial<ChargingSession>, string]>([
  [{ status: 'starting' }, 'Starting...'],
  [{ status: 'active' }, 'Charging'],
  [{ status: 'active', evseStatus: 'suspendedEV' }, 'Suspended by vehicle'],
])('%j is said in words', (session, words) => {
  draw(session);
  expect(screen.getByText(words)).toBeVisible();
});

// The first number is read before time moves. 19 percent is floor(19 * 5 / 100) = 0 full cells
// with the next one blinking; 99 gives 4 and a blinking fifth; 100 leaves nothing to blink. Null
// counts up to 5 and wraps to 0. -1 counts as no reading, and a suspended car keeps its cells
// still.
test.each<[Partial<ChargingSession>, number[]]>([
  [{ carBatteryPercent: 19 }, [0, 1, 0, 1, 0, 1, 0]],
  [{ carBatteryPercent: 99, evseStatus: 'suspendedEV' }, [4, 5, 4, 5, 4, 5, 4]],
  [{ carBatteryPercent: 100 }, [5, 5, 5, 5, 5, 5, 5]],
  [{ carBatteryPercent: null }, [0, 1, 2, 3, 4, 5, 0]],
  [{ carBatteryPercent: -1, evseStatus: 'suspendedEV' }, [0, 0, 0, 0, 0, 0, 0]],
])('the lit cells of %j, step by step', (session, counts) => {
  draw(session);
  const seen = counts.map(() => {
    const lit = screen.UNSAFE_getAllByType(Path).filter(({ props }) => props.fill === '#72E483').length;
    act(() => jest.advanceTimersByTime(600));
    return lit;
  });
  expect(seen).toEqual(counts);
});
