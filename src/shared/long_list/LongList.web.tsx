import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { type ComponentProps, type RefObject, useEffect } from 'react';
import { View } from 'react-native';

import { keepReadingOrder } from './keepReadingOrder';

interface RowProps extends ComponentProps<typeof View> {
  index: number;
  ref: RefObject<(View & HTMLElement) | null>;
}

const Row = ({ index, ...view }: RowProps) => {
  const { ref } = view;
  useEffect(() => {
    if (ref.current) keepReadingOrder(ref.current, index);
  }, [index, ref]);
  return <View {...view} />;
};

/** For lists that grow for years: rows that leave the screen show the next entries, in place of new rows. */
export const LongList = <Entry,>(props: FlashListProps<Entry>) => <FlashList {...props} CellRendererComponent={Row} />;
