import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Button } from '@/design_system';

import { rtlChevronIcon } from './rtlChevronIcons';

interface Props extends Omit<ComponentProps<typeof Button>, 'style' | 'children'> {
  title: string;
  style?: StyleProp<ViewStyle>;
}

export const ChevronLink = ({ title, style, ...button }: Props) => (
  <Button type="text" rightIcon={rtlChevronIcon} {...button} style={[{ alignSelf: 'flex-start' }, style]}>
    {title}
  </Button>
);
