import { fireEvent, screen } from '@testing-library/react-native';
import { Linking, Text } from 'react-native';

import { ToastContainer } from '@/design_system';

import { renderInApp } from '../../../test/renderInApp';
import { Extensions, useDownload } from './useDownload';

const Receipt = () => {
  const { fromUrl, isDownloading } = useDownload();
  const download = () => fromUrl('https://charge.demo/receipts/7', { extension: Extensions.PDF });
  return <Text onPress={download}>{isDownloading ? 'On its way' : 'Receipt'}</Text>;
};

test('a file that the system can’t open is no success', async () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  renderInApp(
    <>
      <Receipt />
      <ToastContainer />
    </>,
  );
  fireEvent.press(screen.getByText('Receipt'));
  expect(screen.getByText('On its way')).toBeVisible();
  expect(await screen.findByText('URL not supported')).toBeTruthy();
  expect(screen.getByText('Receipt')).toBeVisible();
});
