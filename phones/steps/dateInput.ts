/*
 * Opens the charging history, chooses a custom period and sets its first day, until the title of
 * the period's form is seen. The app must already be running.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import { act, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { navigateTo } from '@/app/routes/navigateTo';
import { SelectPeriod } from '@/features/session_summary/components/history/SelectPeriod';

import { press, see, until } from '../harness/user';

test('the history takes its first day from the system’s own picker', async () => {
  act(() => navigateTo('ChargingHistory'));
  // The list opens at its field's place, and nothing has a place here.
  const period = await until(() => screen.UNSAFE_getByType(SelectPeriod));
  act(() => void period.props.onChoose('custom'));
  await press(/^From date/);
  // On iOS the picker is a component in the tree, so its handler is called directly. Its own
  // latest day is passed, which is sure to be in range.
  if (Platform.OS === 'ios') {
    const { props } = await until(() => screen.UNSAFE_getByType(DateTimePicker));
    act(() => void props.onValueChange({}, props.maximumDate));
  }
  await see('Set custom period');
});
