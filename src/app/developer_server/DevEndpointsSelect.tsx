/*
 * Wraps the design system's searchable Select for the server and tenant switchers.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Select } from '@/design_system';

interface Props {
  label: string;
  placeholder?: string;
  selectedOption?: string | null;
  enabledOptions: { label: string; value: string }[];
  onChange: (value: string) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * With nothing picked, null or undefined becomes an empty string, so Select gets a string value
 * either way.
 */
export const DevEndpointsSelect = ({
  label,
  placeholder = '',
  selectedOption,
  enabledOptions,
  onChange,
  style,
}: Props) => (
  <Select
    label={label}
    placeholder={placeholder}
    value={selectedOption ?? ''}
    items={enabledOptions}
    searchable
    setValue={onChange}
    style={style}
  />
);
