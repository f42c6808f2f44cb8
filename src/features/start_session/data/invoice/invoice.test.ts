import type { InvoiceDetails } from '@/backend_client';

import { calculateInvoiceFields } from './calculateInvoiceFields';
import { generateInvoiceDetailsTableData } from './generateInvoiceDetailsTableData';
import { startingValues } from './startingValues';

const fields: InvoiceDetails['fields'] = {
  client_type: { label: '*For*', default: 'person', options: { person: 'A person', company: 'A company' } },
  vat: {
    label: 'VAT',
    required: { company: 'required', person: 'optional' },
    show: [{ field: 'client_type', value: 'company' }],
  },
  only: { label: 'Only', options: { one: 'One' } },
  individual_country: { hidden: true },
  company_country: { hidden: true, default: 'null' },
};

test.each([
  [null, { isVisible: true, label: 'VAT' }],
  [{ client_type: 'person' }, { isVisible: false, isRequired: false }],
  [{ client_type: 'company' }, { isVisible: true, isRequired: true, label: 'VAT*' }],
])('with the details %j the VAT number is %j', (details, state) => {
  expect(calculateInvoiceFields({ fields, details }).vat).toMatchObject(state);
});

test('saved details are shown by their labels', () => {
  expect(
    generateInvoiceDetailsTableData({ fields, details: { client_type: 'company', vat: null, only: 'one' } }),
  ).toEqual([
    { header: 'For', text: 'A company' },
    { header: 'VAT', text: '' },
  ]);
});

test('a new form starts with the defaults and the operator’s country', () => {
  expect(startingValues({ fields }, 'DE')).toEqual({ client_type: 'person', individual_country: 'DE' });
  expect(startingValues({ fields }, 'All Other')).toEqual({ client_type: 'person' });
});
