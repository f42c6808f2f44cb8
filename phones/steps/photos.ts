import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert, Platform } from 'react-native';

import { navigateIn } from '@/app/routes/navigateTo';

import { phone } from '../harness/phone';
import { until } from '../harness/user';

test('a charger’s photo comes from the gallery, and is sent as a small JPEG file', async () => {
  const alert = jest
    .spyOn(Alert, 'alert')
    .mockImplementation((_title, _message, buttons) => buttons?.find(({ text }) => text === 'Gallery')?.onPress?.());
  act(() =>
    navigateIn('PersonalChargingStack', 'PersonalChargingConfigurationsStack', {
      screen: 'PersonalChargingConfigurationPhoto',
      params: { personalChargerId: 601 },
    }),
  );
  fireEvent.press(await until(() => screen.getByRole('button', { name: 'Photo' })));
  const uri = `${Platform.OS === 'ios' ? '' : 'file://'}/cache/1024.jpeg`;
  fireEvent.press(await until(() => screen.getByRole('button', { name: 'Save Changes', disabled: false })));
  await until(() => expect(JSON.stringify(phone.callsOf('Networking.sendRequest'))).toContain(`"uri":"${uri}"`));
  await until(() => expect(screen.queryByRole('button', { name: 'Save Changes', busy: true })).toBeNull());
  alert.mockRestore();
});
