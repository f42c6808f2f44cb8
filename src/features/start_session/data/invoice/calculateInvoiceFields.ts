import type { InvoiceDetails, InvoiceFieldSpec } from '@/backend_client';

export const FieldTypes = Object.freeze({ Select: 'select', Input: 'input' } as const);

interface InvoiceOption {
  label: string;
  value: string;
}

export interface InvoiceFieldState {
  label: string;
  type: InvoiceFieldSpec['type'];
  isRequired: boolean;
  isVisible: boolean;
  defaultValue?: string;
  /** The choices: one list, or several of which the value of the field `depStatekey` picks one. */
  options?: InvoiceOption[] | { formattedOptions: Record<string, InvoiceOption[]>; depStatekey: string };
}

const listOf = (options: Record<string, string> | undefined): InvoiceOption[] =>
  Object.entries(options ?? {}).map(([value, label]) => ({ label, value }));

const optionsOf = ({ options }: InvoiceFieldSpec): InvoiceFieldState['options'] => {
  if (!Array.isArray(options)) return options ? listOf(options) : undefined;
  return {
    formattedOptions: Object.fromEntries(options.map((group) => [String(group.show?.value), listOf(group.options)])),
    depStatekey: String(options[0]?.show?.field),
  };
};

/** The state of each of the operator's fields with these details. */
export const calculateInvoiceFields = ({ fields, details }: InvoiceDetails): Record<string, InvoiceFieldState> => {
  const clientType = details && 'client_type' in details ? details.client_type : fields.client_type?.default;
  const stateOf = (name: string, spec: InvoiceFieldSpec): InvoiceFieldState => {
    const isRequired = Boolean(clientType) && spec.required?.[clientType ?? ''] === 'required';
    const hasNoChoice = Object.keys(spec.options ?? {}).length === 1;
    const isRuledOut = spec.show?.some(({ field, value }) => field && details && details[field] !== value);
    return {
      label: `${spec.label ?? ''}${isRequired ? '*' : ''}`,
      type: spec.type,
      isRequired,
      isVisible: !spec.hidden && !hasNoChoice && !isRuledOut,
      defaultValue: (details ? details[name] : spec.default) ?? undefined,
      options: optionsOf(spec),
    };
  };
  return Object.fromEntries(Object.entries(fields).map(([name, spec]) => [name, stateOf(name, spec)]));
};
