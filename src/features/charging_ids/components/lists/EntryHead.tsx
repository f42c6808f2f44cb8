import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Icon, Item, useTheme } from '@/design_system';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';

interface Props {
  name: string;
  number?: string;
  isNameFirst?: boolean;
  onPress?: () => void;
  /** Buttons beside the row. */
  children?: ReactNode;
}

/** The first row of a card, a vehicle or a certificate in its list. */
export const EntryHead = ({ name, number, isNameFirst, onPress, children }: Props) => {
  const { theme } = useTheme();
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', backgroundColor: theme.color1 }}>
      <Item
        sharpBorder
        title={name}
        description={number === undefined ? undefined : `# ${number}`}
        descriptionStyle={{ fontWeight: 'bold' }}
        reverseTitle={isNameFirst}
        leftElement={<Icon icon="tag" />}
        rightElement={onPress && <Icon icon={rtlChevronIcon} />}
        onPress={onPress}
        style={{ flex: 1 }}
      />
      {children ? (
        <View style={{ flexDirection: 'row', gap: theme.spacingXS, paddingEnd: theme.spacingXS }}>{children}</View>
      ) : null}
    </View>
  );
};
