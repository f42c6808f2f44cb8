import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Button } from '@/design_system';

import { rtlChevronIcon } from './rtlChevronIcons';

interface Props extends Omit<ComponentProps<typeof Button>, 'style' | 'children'> {
  title: string;
  style?: StyleProp<ViewStyle>;
}

export const ChevronLink = ({ title, style, ...button }: Props) => (
  // On a tablet a button by itself would move to the middle.
  <View style={[{ alignSelf: 'flex-start' }, style]}>
    <Button type="text" rightIcon={rtlChevronIcon} {...button}>
      {title}
    </Button>
  </View>
);
