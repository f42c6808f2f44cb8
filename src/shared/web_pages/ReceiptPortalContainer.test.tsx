/*
 * Stubs the system's linking functions and follows which receipts are opened: one at the first
 * render, the next when the address changes, and that one again at a press of the button.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Linking, Text } from 'react-native';

import { renderInApp } from '../../../test/renderInApp';
import { ReceiptPortalContainer } from './ReceiptPortalContainer';

/** A second link reaches the screen that the first has opened. */
const Portal = () => {
  const [id, setId] = useState(1);
  return (
    <>
      <Text onPress={() => setId(2)}>Another link</Text>
      <ReceiptPortalContainer href={`https://charge.demo/public/receipts/${id}`} />
    </>
  );
};

test('each receipt opens once by itself, and again at a press', async () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  // Compares the last character of each address opened so far. As the whole list must match, an
  // opening too many also shows in the next step.
  const expectOpened = (...ids: string[]) =>
    waitFor(() => expect(open.mock.calls.map(([address]) => address.at(-1))).toEqual(ids));

  renderInApp(<Portal />);
  await expectOpened('1');
  fireEvent.press(screen.getByText('Another link'));
  await expectOpened('1', '2');
  fireEvent.press(screen.getByRole('button'));
  await expectOpened('1', '2', '2');
});
