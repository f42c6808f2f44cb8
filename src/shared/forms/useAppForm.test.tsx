import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { object, string } from 'yup';

import { loadTexts, showTexts } from '@/app/localisation/texts';
import { extendYup } from '@/app/localisation/extendYup';

import { FormInput } from './FormInput';
import { SubmitButton } from './SubmitButton';
import { useAppForm } from './useAppForm';

extendYup();
const onSubmit = jest.fn();

const Form = ({ fieldErrors }: { fieldErrors?: Record<string, string[]> }) => {
  const form = useAppForm({
    schema: object({ email: string().required().email() }),
    defaultValues: { email: '' },
    fieldErrors,
  });
  return (
    <>
      <FormInput form={form} name="email" label="E-mail" onSubmitEditing={form.handleSubmit(onSubmit)} />
      <SubmitButton form={form} onPress={form.handleSubmit(onSubmit)}>
        Send
      </SubmitButton>
    </>
  );
};

const type = (text: string) => act(async () => fireEvent.changeText(screen.getByLabelText('E-mail'), text));
const send = () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Send' })));

test('a refused field says why until it is right; only then the form is sent', async () => {
  render(<Form />);
  await send();
  screen.getByText('The field is required');
  await type('anna');
  screen.getByText('Please enter a valid e-mail address');
  await type('anna@charge.demo');
  expect(screen.queryByRole('alert')).toBeNull();
  expect(onSubmit).not.toHaveBeenCalled();
  await send();
  expect(onSubmit.mock.calls[0][0]).toEqual({ email: 'anna@charge.demo' });
});

test('another language takes the messages of the last one away, and keeps what was typed', async () => {
  render(<Form />);
  await type('anna');
  await send();
  screen.getByText('Please enter a valid e-mail address');
  await loadTexts('de');
  await act(async () => showTexts('de'));
  expect(screen.queryByRole('alert')).toBeNull();
  expect(screen.getByLabelText('E-mail')).toHaveProp('value', 'anna');
  act(() => showTexts('en'));
});

test('the backend’s first word on a field stands at the field', async () => {
  const { rerender } = render(<Form />);
  await act(async () => rerender(<Form fieldErrors={{ email: ['Already taken', 'Too long'] }} />));
  screen.getByText('Already taken');
  expect(screen.queryByText('Too long')).toBeNull();
});

test('the return key sends nothing more until the form has been answered', async () => {
  let answer = () => {};
  onSubmit.mockReset().mockReturnValueOnce(new Promise<void>((resolve) => (answer = resolve)));
  const enter = () =>
    act(async () => {
      fireEvent(screen.getByLabelText('E-mail'), 'submitEditing');
    });
  render(<Form />);
  await type('anna@charge.demo');
  await enter();
  await enter();
  expect(onSubmit).toHaveBeenCalledTimes(1);
  await act(async () => answer());
  await enter();
  expect(onSubmit).toHaveBeenCalledTimes(2);
});
