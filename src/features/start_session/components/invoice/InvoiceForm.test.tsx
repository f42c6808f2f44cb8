import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { OperatorStorage } from '@/features/operator_country/data/state/OperatorStorage';

import { renderInApp } from '../../../../../test/renderInApp';
import { InvoiceForm } from './InvoiceForm';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({}) }));
jest.useFakeTimers();

test('a proposed country can be saved as it is', async () => {
  OperatorStorage.setOperatorCountry('DE');
  const onSubmit = jest.fn();
  const both = { individual: 'required', company: 'required' } as const;
  const invoiceData = {
    fields: {
      client_type: {
        label: 'For',
        type: 'select',
        required: both,
        default: 'individual',
        options: { individual: 'A person', company: 'A company' },
      },
      name: { label: 'Name', type: 'input', required: both },
      individual_country: {
        label: 'Country',
        type: 'select',
        required: both,
        options: { DE: 'Germany', AT: 'Austria' },
      },
    },
    details: { client_type: 'individual', name: 'Otto' },
    detailsRequired: true,
    hasMissingContentFields: true,
  };
  renderInApp(
    <InvoiceForm
      invoiceData={invoiceData as never}
      onSubmit={onSubmit}
      isLoading={false}
      error={undefined}
      scrollViewRef={createRef()}
    />,
  );
  screen.getByText('Germany');
  await act(async () => fireEvent.press(screen.getByText('Save Changes')));
  expect(onSubmit).toHaveBeenCalledWith(
    expect.objectContaining({ values: { client_type: 'individual', name: 'Otto', individual_country: 'DE' } }),
  );
});
