import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { loadingConfiguration } from '@/app/brand/brandConfiguration';
import { createAppStore } from '@/app/store/createAppStore';

import { BootstrapScreen } from './BootstrapScreen';

const mockRevalidate = jest.fn();
jest.mock('./useBootstrapApp', () => ({
  useBootstrapApp: () => ({ isBootstrapped: false, errorCode: 101, revalidate: mockRevalidate }),
}));

test('after a start that failed, another try begins at the beginning', async () => {
  let finishStart = () => undefined as void;
  const startAgain = () => new Promise<void>((resolve) => (finishStart = resolve));
  render(
    <Provider store={createAppStore()}>
      <BootstrapScreen loadingScreenConfig={loadingConfiguration} startAgain={startAgain} />
    </Provider>,
  );
  screen.getByText(/Code: 101/);
  fireEvent.press(screen.getByText('Retry'));
  expect(screen.queryByText(/Code: 101/)).toBeNull();
  expect(mockRevalidate).not.toHaveBeenCalled();
  await act(async () => finishStart());
  expect(mockRevalidate).toHaveBeenCalledTimes(1);
});
